import { ScrollView, StyleSheet } from 'react-native';

import { ObluneImage } from '#/components/images/ObluneImage';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Appearing } from '#/platform/transitions/Appearing';
import { Color } from '#/theme/Color';
import type { PurchaseOption } from '#/transformers/item/purchaseState';

interface Props {
  options: readonly PurchaseOption[];
  selectedOptionIndex: number;
  onSelectOption(index: number): void;
}

/** The artworks that an album can be collected with; nothing when there is no choice. */
export function AlbumOptionPicker({ options, selectedOptionIndex, onSelectOption }: Props) {
  const { t } = useLocalization();
  if (options.length < 2) return null;
  return (
    <Appearing style={styles.picker}>
      <OBText variant="12RegularParagraph" color={Color.WHITE_50}>
        {t('collectableCollection.albumPicker.label')}
      </OBText>
      <ScrollView
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {options.map(({ itemReleaseId, artwork }, index) => {
          const isChosen = index === selectedOptionIndex;
          return (
            <PressableOpacity
              key={itemReleaseId}
              accessibilityLabel={t('labels.albumArt', { place: index + 1 })}
              aria-pressed={isChosen}
              haptic="selection"
              onPress={() => onSelectOption(index)}
            >
              <ObluneImage
                source={artwork}
                style={[styles.artwork, isChosen ? styles.chosen : styles.other]}
              />
            </PressableOpacity>
          );
        })}
      </ScrollView>
    </Appearing>
  );
}

const FRAME = 3;
const SIZE = 60 + 2 * FRAME;

const styles = StyleSheet.create({
  picker: { gap: 8, marginTop: 16 },
  row: { gap: 12 },
  artwork: { width: SIZE, height: SIZE, borderWidth: FRAME, borderRadius: 12 },
  chosen: { borderColor: Color.WHITE },
  other: { borderColor: Color.TRANSPARENT, opacity: 0.2 },
});
