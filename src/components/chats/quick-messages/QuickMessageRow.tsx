import { ScrollView, StyleSheet } from 'react-native';

import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';

interface Props {
  messages: readonly string[];
  onPress(message: string): void;
  disabled?: boolean;
  /** Tells screen readers what a tap on a greeting does. */
  getHint?(message: string): string;
}

/** Short greetings to send with one tap. The field beside it keeps the focus. */
export const QuickMessageRow = ({ messages, onPress, disabled, getHint }: Props) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="always"
    style={styles.row}
    contentContainerStyle={styles.content}
  >
    {messages.map((message, place) => (
      <PressableOpacity
        key={place}
        haptic="selection"
        hitSlop={4}
        disabled={disabled}
        accessibilityHint={getHint?.(message)}
        onPress={() => onPress(message)}
        style={styles.chip}
      >
        <OBText variant="16RegularParagraph">{message}</OBText>
      </PressableOpacity>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  content: { gap: 6, paddingHorizontal: 16 },
  chip: {
    height: 35,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 20,
    backgroundColor: Color.WHITE_10_SOLID,
  },
});
