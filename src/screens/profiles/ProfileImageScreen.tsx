import { useRef, useState } from 'react';
import {
  ScrollView,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import { ObluneBlurView } from '#/components/effects/ObluneBlurView';
import { IconButton } from '#/components/icons/IconButton';
import { LargePicture } from '#/components/images/LargePicture';
import { AVATAR_SIZE } from '#/components/profiles/profileMeasures';
import { OBText } from '#/components/text/OBText';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useGetPublicProfile } from '#/hooks/profiles/useGetPublicProfile';
import { useIsPrivateProfile } from '#/hooks/user/useUser';
import type { ScreenProps } from '#/navigation/routes';
import { useFrame } from '#/platform/frame';
import { dispatchNativeCommand } from '#/platform/nativeCommand';
import { useScrollSettled } from '#/platform/scroll-settled';
import { Color, TRANSPARENT_MODAL_OVERLAY_COLOR } from '#/theme/Color';
import { disc } from '#/theme/layout';
import { formatHandle } from '#/transformers/formatting/names';
import { ImagePreviewList } from './ImagePreviewList';
import { MessagePill } from './MessagePill';

const PICTURE_WIDTH = 0.89;
const PICTURE_HEIGHT = 0.58;

/** Keeps a line's room, which a plain space doesn't in browsers. */
const UNKNOWN = '\u00A0';

/** Somebody's pictures over whatever was there. */
export function ProfileImageScreen({ route, navigation }: ScreenProps<'ProfileImage'>) {
  const { t } = useLocalization();
  const { profileId, handle, images: known = [] } = route.params;
  const { verticalInset } = useVerticalInsets();
  const { width, height } = useFrame();
  const { data: profile } = useGetPublicProfile({ profileId });
  const isPrivateProfile = useIsPrivateProfile(profileId);
  const images = profile?.pictures ?? known;

  const scroller = useRef<ScrollView>(null);
  const [selectedIndex, setSelectedIndex] = useState(0);
  /** While it scrolls to a chosen picture, those in between don't count. */
  const isTravelling = useRef(false);
  const showPlace = (x: number) => setSelectedIndex(Math.round(x / width));
  const settled = useScrollSettled(({ x }) => {
    isTravelling.current = false;
    showPlace(x);
  });
  const follow = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    settled.onScroll(event);
    if (!isTravelling.current) showPlace(event.nativeEvent.contentOffset.x);
  };
  const select = (index: number) => {
    setSelectedIndex(index);
    isTravelling.current = true;
    dispatchNativeCommand(() => scroller.current?.scrollTo({ x: index * width, animated: true }));
  };

  const close = () => navigation.goBack();
  return (
    <View style={styles.screen}>
      <ObluneBlurView tint="dark" intensity={80} style={[styles.content, verticalInset]}>
        <View style={styles.names}>
          <OBText role="heading" variant="32BoldParagraph" align="center" numberOfLines={1}>
            {profile?.name ?? UNKNOWN}
          </OBText>
          <OBText variant="12BoldParagraph">{formatHandle(profile?.handle ?? handle) || UNKNOWN}</OBText>
        </View>
        <ScrollView
          ref={scroller}
          horizontal
          pagingEnabled
          scrollEnabled={images.length > 1}
          showsHorizontalScrollIndicator={false}
          decelerationRate="fast"
          {...settled}
          onScroll={follow}
          style={[styles.pager, { height: height * PICTURE_HEIGHT }]}
        >
          {images.map((image, index) => (
            <View key={image} style={[styles.page, { width }]}>
              <LargePicture
                source={image}
                tappedSize={AVATAR_SIZE}
                transition={index === 0 ? 300 : 0}
                label={t('profile.picture.place', { place: index + 1, count: images.length })}
                style={[styles.picture, { width: width * PICTURE_WIDTH }]}
              />
            </View>
          ))}
        </ScrollView>
        {images.length > 1 && (
          <ImagePreviewList images={images} selectedIndex={selectedIndex} select={select} />
        )}
        <View style={styles.buttons}>
          <IconButton
            icon="x"
            size={14}
            accessibilityLabel={t('common.close')}
            onPress={close}
            style={styles.close}
          />
          {profile && !isPrivateProfile && <MessagePill dark profile={profile} beforeNavigate={close} />}
        </View>
      </ObluneBlurView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: TRANSPARENT_MODAL_OVERLAY_COLOR },
  content: { flex: 1 },
  names: { alignItems: 'center', gap: 4, marginTop: 16, marginBottom: 36, paddingHorizontal: 24 },
  // On a low screen with large letters the pictures give way.
  pager: { flexGrow: 0, flexShrink: 1 },
  page: { height: '100%', alignItems: 'center' },
  picture: {
    flex: 1,
    overflow: 'hidden',
    borderRadius: 20,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10,
  },
  buttons: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'center',
    gap: 12,
    paddingVertical: 12,
  },
  close: { ...disc(36), backgroundColor: Color.WHITE_10 },
});
