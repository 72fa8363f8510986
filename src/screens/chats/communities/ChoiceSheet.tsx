import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { ObluneActionButton } from '#/components/buttons/ObluneActionButton';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { SheetScrollView } from '#/components/sheets/SheetScrollView';
import { OBText } from '#/components/text/OBText';
import { useGoBack } from '#/hooks/navigation/useGoBack';
import { useFormSheetBottomPadding } from '#/hooks/sheets/useFormSheetBottomPadding';
import { Color } from '#/theme/Color';

interface Props {
  emoji?: string;
  title: string;
  cancelLabel: string;
  children: ReactNode;
}

/** A sheet that asks for one thing among a few. */
export function ChoiceSheet({ emoji, title, cancelLabel, children }: Props) {
  const paddingBottom = useFormSheetBottomPadding(8);
  return (
    <View style={[styles.sheet, { paddingBottom }]}>
      <SheetScrollView style={styles.scrolling} contentContainerStyle={styles.parts}>
        {emoji && <OBText style={styles.emoji}>{emoji}</OBText>}
        <OBText role="heading" variant="20BoldParagraph" align="center">
          {title}
        </OBText>
        {children}
      </SheetScrollView>
      <ObluneActionButton
        colorVariant="secondary"
        haptic="selection"
        label={cancelLabel}
        onPress={useGoBack()}
      />
    </View>
  );
}

interface CardProps {
  /** Above the label. */
  children: ReactNode;
  label: string;
  onPress(): void;
  style?: ViewStyle;
}

export const ChoiceCard = ({ children, label, onPress, style }: CardProps) => (
  <PressableOpacity
    haptic="selection"
    accessibilityLabel={label}
    onPress={onPress}
    style={[styles.card, style]}
  >
    {children}
    <OBText variant="16BoldParagraph" align="center">
      {label}
    </OBText>
  </PressableOpacity>
);

const styles = StyleSheet.create({
  sheet: { flexShrink: 1, paddingTop: 32, paddingHorizontal: 16 },
  scrolling: { flexGrow: 0, flexShrink: 1 },
  parts: { gap: 16, paddingBottom: 24 },
  emoji: { fontSize: 48, lineHeight: 58, textAlign: 'center' },
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 16,
    paddingHorizontal: 12,
    borderRadius: 16,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_5,
  },
});
