import { useRef, useState, type ReactNode } from 'react';
import { FlatList, Modal, StyleSheet, View } from 'react-native';

import { usePageKeys } from '#/components/chats/pictures/usePageKeys';
import { ZoomablePicture } from '#/components/chats/pictures/ZoomablePicture';
import { IconButton } from '#/components/icons/IconButton';
import { useDialogFocus } from '#/components/sheets/useDialogFocus';
import { OBText } from '#/components/text/OBText';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useOnScreenBlur } from '#/hooks/sheets/useOnScreenBlur';
import { useFocusReturn } from '#/platform/dialogs/useFocusReturn';
import { useFrame } from '#/platform/frame';
import { GestureRoot } from '#/platform/gestures/GestureRoot';
import { Color } from '#/theme/Color';
import { HEADER_HEIGHT } from '#/theme/layout';
import { PictureGrid } from './PictureGrid';

const GRID_ICON_SIZE = 24;

interface Props {
  pictures: string[];
  /** The picture that was tapped. */
  firstPlace: number;
  /** Whose they are. */
  title?: ReactNode;
  onClose(): void;
}

/** Pictures over the whole screen: swiped from one to the next, enlarged by two fingers or two taps. */
export function PictureGallery({ pictures, firstPlace, title, onClose }: Props) {
  const { t } = useLocalization();
  const { width, height } = useFrame();
  const { top, bottom } = useVerticalInsets();
  const [place, setPlace] = useState(firstPlace);
  const [isZoomed, setIsZoomed] = useState(false);
  const [grid, setGrid] = useState<'open' | 'closing' | null>(null);
  const dialogRef = useDialogFocus(true);
  useFocusReturn();
  useOnScreenBlur(onClose);
  const list = useRef<FlatList>(null);
  const goTo = (next: number) => {
    if (next >= 0 && next < pictures.length) list.current?.scrollToIndex({ index: next });
  };
  const closeGrid = () => setGrid('closing');
  usePageKeys((step) => goTo(place + step));

  return (
    <Modal
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      aria-label={t('labels.photos')}
      onRequestClose={grid === 'open' ? closeGrid : onClose}
    >
      <GestureRoot>
        <View ref={dialogRef} tabIndex={-1} style={styles.ground}>
          <FlatList
            ref={list}
            horizontal
            pagingEnabled
            tabIndex={0}
            data={pictures}
            keyExtractor={(picture, index) => `${index} ${picture}`}
            initialScrollIndex={firstPlace}
            getItemLayout={(_, index) => ({ index, length: width, offset: index * width })}
            initialNumToRender={1}
            windowSize={3}
            scrollEnabled={!isZoomed}
            showsHorizontalScrollIndicator={false}
            scrollEventThrottle={16}
            onScroll={({ nativeEvent }) => {
              const next = Math.round(nativeEvent.contentOffset.x / width);
              if (next === place) return;
              setPlace(next);
              // The grid and the keys also leave an enlarged picture.
              setIsZoomed(false);
            }}
            renderItem={({ item, index }) => (
              <ZoomablePicture
                source={item}
                label={t('labels.photoOf', { place: index + 1, count: pictures.length })}
                width={width}
                height={height}
                isShown={index === place}
                isZoomed={isZoomed && index === place}
                onZoom={setIsZoomed}
              />
            )}
          />
          <View style={[styles.bar, { top: 0, paddingTop: top }]}>
            <IconButton icon="closeX" size={19} accessibilityLabel={t('common.close')} onPress={onClose} />
            <View style={styles.texts}>{title}</View>
            <View style={styles.balance} />
          </View>
          {pictures.length > 1 && (
            <View style={[styles.bar, styles.foot, { bottom: 0, paddingBottom: bottom }]}>
              <View style={styles.footBalance} />
              <OBText variant="14BoldParagraph" aria-live="polite" style={styles.count}>
                {t('labels.placeOf', { place: place + 1, count: pictures.length })}
              </OBText>
              <IconButton
                icon="grid"
                size={GRID_ICON_SIZE}
                accessibilityLabel={t('labels.allPhotos')}
                onPress={() => setGrid('open')}
              />
            </View>
          )}
          {grid && (
            <PictureGrid
              pictures={pictures}
              isClosing={grid === 'closing'}
              onChoose={(next) => {
                goTo(next);
                closeGrid();
              }}
              onRequestClose={closeGrid}
              onClosed={() => setGrid(null)}
            />
          )}
        </View>
      </GestureRoot>
    </Modal>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, outlineStyle: 'solid', outlineWidth: 0, backgroundColor: Color.BLACK_90_SOLID },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    backgroundColor: Color.BLACK_90_SOLID,
  },
  texts: { flex: 1, height: HEADER_HEIGHT, alignItems: 'center', justifyContent: 'center', gap: 2 },
  balance: { width: 19 },
  foot: { justifyContent: 'space-between', paddingTop: 12 },
  footBalance: { width: GRID_ICON_SIZE },
  count: { fontVariant: ['tabular-nums'] },
});
