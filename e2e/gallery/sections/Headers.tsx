/*
 * Lines up the screen, section and modal headers with short, overlong and absent titles, and with
 * and without side elements. The handlers do nothing, as only the looks matter here. The icon
 * buttons are made once outside the component and handed to the headers as finished elements.
 */
import { View } from 'react-native';

import { BackButton } from '#/components/header/BackButton';
import { Header } from '#/components/header/Header';
import { ScreenHeader } from '#/components/header/ScreenHeader';
import { SectionHeader } from '#/components/header/SectionHeader';
import { SectionTitle } from '#/components/header/SectionTitle';
import { IconButton } from '#/components/icons/IconButton';
import { Color } from '#/theme/Color';

/**
 * Elements can be shared like this because they depend on no props or state; each place that shows
 * one still mounts its own instance.
 */
const share = <IconButton icon="share" size={20} accessibilityLabel="Share" onPress={() => {}} />;
const close = <IconButton icon="backArrowDown" size={56} accessibilityLabel="Close" onPress={() => {}} />;
const more = <IconButton icon="dotdotdot" size={56} accessibilityLabel="More" onPress={() => {}} />;

/**
 * An empty back object stands for a screen that has one to go back to, and empty options leave the
 * title out.
 */
export const Headers = () => (
  <View style={{ gap: 16 }}>
    <ScreenHeader back={{}} options={{ title: 'Chatrooms' }} rightElement={share} showBottomBorder />
    <ScreenHeader
      back={{}}
      options={{ title: 'A title that is far too long for its place' }}
      subtitle="12 members"
    />
    <ScreenHeader back={{}} closeIcon="closeX" options={{ title: 'New post' }} />
    <ScreenHeader back={{}} options={{}} />
    <View style={{ backgroundColor: Color.WHITE_95_SOLID, alignItems: 'flex-start', paddingVertical: 12 }}>
      <BackButton theme="light" onPress={() => {}} />
    </View>
    <Header
      options={{
        headerTransparent: true,
        headerTitle: 'Up next',
        // Header takes functions for its sides, unlike the rightElement of ScreenHeader, so the
        // ready elements are wrapped.
        headerLeft: () => close,
        headerRight: () => more,
      }}
    />
    <SectionHeader title="Channels" subtitle="3 new" />
    <SectionHeader title="Recently played" superscript="12" onShowAllPress={() => {}} />
    <SectionTitle title="Collectors" count={0} />
  </View>
);
