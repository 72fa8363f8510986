import { StyleSheet, View } from 'react-native';

import { steppable } from '#/components/inputs/steppable';
import { Color } from '#/theme/Color';

interface Props {
  linesCount: number;
  currentIndex: number;
  /** Whose pages they are. */
  label: string;
  onTurn(direction: 1 | -1): void;
}

/** One bar for each page, with which screen readers and keys turn the pages. */
export const CounterLines = ({ linesCount, currentIndex, label, onTurn }: Props) =>
  linesCount > 1 && (
    <View
      {...steppable(onTurn)}
      aria-label={label}
      aria-valuemin={1}
      aria-valuemax={linesCount}
      aria-valuenow={currentIndex + 1}
      style={styles.row}
    >
      {Array.from({ length: linesCount }, (_, index) => (
        <View key={index} style={[styles.line, index === currentIndex && styles.current]} />
      ))}
    </View>
  );

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4 },
  line: { flex: 1, height: 3, borderRadius: 2, backgroundColor: Color.WHITE_30 },
  current: { backgroundColor: Color.WHITE_95_SOLID },
});
