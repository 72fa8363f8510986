import { View } from 'react-native';

import { GLYPHS } from '#/assets/icons/glyphs';
import { DRAWN_ICONS } from '#/components/icons/drawnIcons';
import { Icon, type IconName } from '#/components/icons/Icon';
import { IconButton } from '#/components/icons/IconButton';
import { Color } from '#/theme/Color';

const names = [...new Set([...Object.keys(GLYPHS), ...Object.keys(DRAWN_ICONS)])] as IconName[];

export const Icons = () => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 }}>
    {names.map((name) => (
      <Icon key={name} name={name} size={26} />
    ))}
    <Icon name="close" size={26} color={[Color.WHITE, Color.BLACK]} />
    <IconButton icon="share" size={24} accessibilityLabel="Share" onPress={() => {}} />
  </View>
);
