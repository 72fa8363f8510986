import { Pressable, StyleSheet, View } from 'react-native';

import { IconButton } from '#/components/icons/IconButton';
import { ObluneImage } from '#/components/images/ObluneImage';
import { BottomSheetModal } from '#/components/sheets/BottomSheetModal';
import { SheetSurface } from '#/components/sheets/SheetSurface';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useFrame } from '#/platform/frame';

const COLUMNS = 3;
const GAP = 2;

interface Props {
  pictures: string[];
  isClosing: boolean;
  onChoose(place: number): void;
  onRequestClose(): void;
  onClosed(): void;
}

export function PictureGrid({ pictures, onChoose, ...sheet }: Props) {
  const { t } = useLocalization();
  const { width } = useFrame();
  const size = (width - (COLUMNS - 1) * GAP) / COLUMNS;
  return (
    <SheetSurface label={t('labels.allPhotos')} {...sheet}>
      <BottomSheetModal.View containerStyle={styles.sheet}>
        <View style={styles.head}>
          <OBText variant="16BoldParagraph">{t('labels.photos')}</OBText>
          <IconButton
            icon="closeX"
            size={18}
            accessibilityLabel={t('common.close')}
            onPress={sheet.onRequestClose}
            style={styles.close}
          />
        </View>
        <View style={styles.grid}>
          {pictures.map((picture, place) => (
            <Pressable
              // oxlint-disable-next-line react/no-array-index-key -- a picture may come twice
              key={place}
              role="button"
              aria-label={t('labels.goToPhoto', { place: place + 1 })}
              onPress={() => onChoose(place)}
            >
              <ObluneImage source={picture} optimizedSize="sm" style={{ width: size, height: size }} />
            </Pressable>
          ))}
        </View>
      </BottomSheetModal.View>
    </SheetSurface>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingTop: 0, paddingHorizontal: 0 },
  head: { height: 40, alignItems: 'center', justifyContent: 'center' },
  close: { position: 'absolute', right: 16 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
});
