import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';

interface Props {
  /** One emoji. */
  icon: string;
  title: string;
  progress: string;
  isDone: boolean;
  onPress?(): void;
  /** What stands at the right. */
  children: ReactNode;
}

/** A task that earns credits. A finished one is dimmed and only informs. */
export const TaskRow = ({ icon, title, progress, isDone, onPress, children }: Props) => (
  <PressableOpacity
    haptic="selection"
    hitSlop={0}
    disabled={isDone}
    disabledVisual
    onPress={isDone ? undefined : onPress}
    style={styles.row}
  >
    <OBText aria-hidden variant="24BoldTitle" align="center" style={styles.icon}>
      {icon}
    </OBText>
    <View style={styles.texts}>
      <OBText variant="14BoldParagraph">{title}</OBText>
      <OBText variant="12RegularParagraph" color={Color.WHITE_80}>
        {progress}
      </OBText>
    </View>
    {children}
  </PressableOpacity>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 12,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10,
  },
  icon: { minWidth: 30 },
  texts: { flex: 1, gap: 2 },
});
