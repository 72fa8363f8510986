import { StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { ObluneImage } from '#/components/images/ObluneImage';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { ScreenWidth } from '#/hooks/layout/deviceSize';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { navigateToProfile } from '#/navigation/navigateTo';
import { PlayerAnalytics } from '#/services/AudioPlayerHandler/PlayerAnalytics';
import { Color } from '#/theme/Color';
import { formatHandle } from '#/transformers/formatting/names';
import { fillListForGridSpaces, GridColumnsQuantity, GridRowsQuantity } from '#/transformers/item/gridSlots';
import type { Grid } from '#/transformers/item/types';

const INTERNAL_ROW_GAP = 20;
const CELL_GAP = 1;

/** Three fill a line: on a narrow phone with smaller cells, on a wide one with more between them. */
const LINE = ScreenWidth - 2 * 16;
const FEATURED_IN_ITEM_WIDTH = Math.min(105, Math.floor((LINE - 2 * INTERNAL_ROW_GAP) / 3));
const ROW_GAP = Math.floor((LINE - 3 * FEATURED_IN_ITEM_WIDTH) / 2);
const CELL = Math.floor(FEATURED_IN_ITEM_WIDTH / GridRowsQuantity) - CELL_GAP;
const FEATURED_IN_ITEM_HEIGHT = GridColumnsQuantity * CELL + 24;

const isLastOfLine = (index: number) => index % 3 === 2;
const marginOf = (index: number) => ({ marginRight: isLastOfLine(index) ? 0 : ROW_GAP });

interface Props {
  item: Grid;
  index: number;
  /** Opens the owner's profile when left out. */
  onPress?(wall: Grid): void;
}

/** A collection wall in small, with its owner's name. */
export function FeaturedInItem({ item, index, onPress }: Props) {
  const { t } = useLocalization();
  const { id, handle } = item.gridOwner;
  const press = () => {
    if (item.gridId) PlayerAnalytics.firePlayerFeaturedInClickedEvent(item.gridId);
    if (onPress) onPress(item);
    else navigateToProfile({ profileId: id });
  };
  return (
    <PressableOpacity
      accessibilityLabel={t('labels.wallOf', { handle })}
      hitSlop={0}
      onPress={press}
      style={[styles.item, marginOf(index)]}
    >
      <View style={styles.cells}>
        {fillListForGridSpaces(item.vinyls).map((vinyl, cell) =>
          vinyl?.artwork ? (
            <ObluneImage
              key={cell}
              source={vinyl.artwork}
              transition={0}
              style={[styles.cell, styles.cover]}
            />
          ) : (
            <EmptyFeaturedIn key={cell} />
          ),
        )}
      </View>
      <OBText variant="12BoldParagraph" numberOfLines={1} style={styles.handle}>
        {formatHandle(handle)}
      </OBText>
    </PressableOpacity>
  );
}

const EmptyFeaturedIn = () => (
  <View style={[styles.cell, styles.free]}>
    <Icon name="plus" size={7} color={Color.WHITE_50} />
  </View>
);

export const SkeletonFeaturedInItem = ({ index }: { index: number }) => (
  <View style={[styles.item, marginOf(index)]}>
    <Skeleton width={FEATURED_IN_ITEM_WIDTH} height={FEATURED_IN_ITEM_HEIGHT} />
  </View>
);

const styles = StyleSheet.create({
  item: { width: FEATURED_IN_ITEM_WIDTH, height: FEATURED_IN_ITEM_HEIGHT, justifyContent: 'space-between' },
  cells: { flexDirection: 'row', flexWrap: 'wrap', gap: CELL_GAP },
  cell: { width: CELL, height: CELL },
  cover: { backgroundColor: Color.LIGHT_GRAY },
  free: { alignItems: 'center', justifyContent: 'center', backgroundColor: Color.WHITE_10 },
  handle: { maxWidth: ScreenWidth / 3 - 30 },
});
