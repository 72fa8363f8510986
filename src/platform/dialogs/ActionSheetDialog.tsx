import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Color } from '#/theme/Color';
import { FontStyles } from '#/theme/FontStyles';
import { DialogFrame, useClosing } from './DialogFrame';
import { DialogRow } from './DialogParts';
import type { ActionSheetRequest } from './dialogQueue';

export function ActionSheetDialog({ request }: { request: ActionSheetRequest }) {
  const { title, message, options, cancelIndex, destructiveIndexes } = request.options;
  const { isOpen, close } = useClosing(request.close);
  const { bottom } = useSafeAreaInsets();
  const dismiss = () => close(cancelIndex ?? null);
  const hasHeader = !!title || !!message;
  const choices = options
    .map((text, index) => ({ text, index }))
    .filter(({ index }) => index !== cancelIndex);
  const cancelText = cancelIndex === undefined ? undefined : options[cancelIndex];
  return (
    <DialogFrame
      isOpen={isOpen}
      label={title ?? message ?? 'Options'}
      placement="bottom"
      onBack={dismiss}
      onPressOutside={dismiss}
    >
      <View style={[styles.cards, { paddingBottom: Math.max(bottom, 8) }]}>
        <View style={styles.card}>
          {hasHeader && (
            <View style={styles.header}>
              {!!title && <Text style={styles.title}>{title}</Text>}
              {!!message && <Text style={styles.message}>{message}</Text>}
            </View>
          )}
          {choices.map(({ text, index }, position) => (
            <DialogRow
              key={index}
              isChoice
              text={text}
              look={destructiveIndexes?.includes(index) ? 'destructive' : 'default'}
              hasLine={hasHeader || position > 0}
              onPress={() => close(index)}
            />
          ))}
        </View>
        {cancelText !== undefined && (
          <View style={styles.card}>
            <DialogRow isChoice text={cancelText} look="cancel" onPress={dismiss} />
          </View>
        )}
      </View>
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 8, paddingHorizontal: 8 },
  card: { borderRadius: 16, overflow: 'hidden', backgroundColor: Color.BLACK_81_SOLID },
  header: { gap: 4, paddingHorizontal: 16, paddingVertical: 14 },
  title: { ...FontStyles['12BoldParagraph'], color: Color.WHITE_50, textAlign: 'center' },
  message: { ...FontStyles['12RegularParagraph'], color: Color.WHITE_50, textAlign: 'center' },
});
