import { StyleSheet } from 'react-native';

import { Icon, type IconName } from '#/components/icons/Icon';
import { PressableOpacity, type PressableOpacityProps } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';

interface Props extends Omit<PressableOpacityProps, 'children' | 'style'> {
  icon: IconName;
  color?: string;
  count?: string;
}

export const REACTION_ICON_SIZE = 20;
const ROOM = 10;

export const Reaction = ({ icon, color = Color.WHITE_80, count, ...props }: Props) => (
  <PressableOpacity haptic="impactMedium" hitSlop={0} {...props} style={styles.reaction}>
    <Icon name={icon} size={REACTION_ICON_SIZE} color={color} />
    {count !== undefined && (
      <OBText color={Color.WHITE_80} style={styles.count}>
        {count}
      </OBText>
    )}
  </PressableOpacity>
);

const styles = StyleSheet.create({
  // Its room is what a finger may miss it by: a touch area would cost each row an element more.
  reaction: { flexDirection: 'row', alignItems: 'center', gap: 6, margin: -ROOM, padding: ROOM },
  count: { fontVariant: ['tabular-nums'] },
});
