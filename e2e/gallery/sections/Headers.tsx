import { View } from 'react-native';

import { ScreenHeader } from '#/components/header/ScreenHeader';
import { SectionHeader } from '#/components/header/SectionHeader';
import { SectionTitle } from '#/components/header/SectionTitle';
import { IconButton } from '#/components/icons/IconButton';

const share = <IconButton icon="share" size={20} accessibilityLabel="Share" onPress={() => {}} />;

export const Headers = () => (
  <View style={{ gap: 16 }}>
    <ScreenHeader back={{}} options={{ title: 'Chatrooms' }} rightElement={share} showBottomBorder />
    <ScreenHeader
      back={{}}
      options={{ title: 'A title that is far too long for its place' }}
      subtitle="12 members"
    />
    <SectionHeader title="Recently played" superscript="12" onShowAllPress={() => {}} />
    <SectionTitle title="Collectors" count={0} />
  </View>
);
