import { Pressable, StyleSheet, Text, View, type TextStyle } from 'react-native';

import { Color } from '#/theme/Color';
import { FontStyles } from '#/theme/FontStyles';
import type { DialogButton } from './types';

export function DialogText({ title, message }: { title: string; message?: string }) {
  return (
    <View style={styles.text}>
      <Text role="heading" textBreakStrategy="balanced" style={styles.title}>
        {title}
      </Text>
      {!!message && (
        <Text textBreakStrategy="balanced" style={styles.message}>
          {message}
        </Text>
      )}
    </View>
  );
}

interface DialogRowProps {
  text: string;
  look?: DialogButton['style'];
  /** A row of a menu rather than an answer. */
  isChoice?: boolean;
  hasLine?: boolean;
  onPress(): void;
}

export function DialogRow({ text, look, isChoice, hasLine, onPress }: DialogRowProps) {
  return (
    <Pressable
      role="button"
      aria-label={text}
      onPress={onPress}
      style={({ pressed }) => [styles.row, hasLine && styles.line, pressed && styles.pressed]}
    >
      <Text
        numberOfLines={2}
        style={[
          look === 'cancel' ? styles.plainLabel : styles.label,
          look === 'destructive' && styles.destructive,
          isChoice && styles.choice,
        ]}
      >
        {text}
      </Text>
    </Pressable>
  );
}

/** What browsers know for the balanced breaks. */
const BALANCED = { textAlign: 'center', textWrap: 'balance' } as TextStyle;

const styles = StyleSheet.create({
  text: { padding: 20, gap: 8 },
  title: { ...FontStyles['18BoldTitle'], ...BALANCED, color: Color.WHITE_95_SOLID },
  message: { ...FontStyles['14RegularParagraph'], ...BALANCED, color: Color.WHITE_80 },
  row: { minHeight: 52, justifyContent: 'center', paddingHorizontal: 16, paddingVertical: 8 },
  line: { borderTopWidth: 1, borderTopColor: Color.WHITE_10 },
  pressed: { backgroundColor: Color.WHITE_5 },
  label: { ...FontStyles['16BoldParagraph'], color: Color.WHITE_95_SOLID, textAlign: 'center' },
  plainLabel: { ...FontStyles['16RegularParagraph'], color: Color.WHITE_95_SOLID, textAlign: 'center' },
  destructive: { color: Color.ERROR_RED_LIGHT },
  choice: FontStyles['16RegularParagraph'],
});
