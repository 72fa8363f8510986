import { StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { Color } from '#/theme/Color';
import { fillListForGridSpaces, GridColumnsQuantity, GridRowsQuantity } from '#/transformers/item/gridSlots';
import type { GridItem } from '#/transformers/item/types';
import { BELOW, GridImageItem } from './GridImageItem';
import { GridCanvasItemsPxGap, GridCanvasWidthPx } from './wallSize';

interface Props {
  gridItems: readonly (GridItem | null)[];
  /** Gets the item's place among those that hang on the wall, and the item. */
  onItemPress?(position: number, item: GridItem): void;
  gridWidth?: number;
  enabled?: boolean;
}

/** The fifteen places of a collection wall. */
export function InteractiveGrid({ gridItems, onItemPress, gridWidth, enabled }: Props) {
  const width = gridWidth || GridCanvasWidthPx;
  const step = Math.round(width / GridRowsQuantity);
  const slots = fillListForGridSpaces(gridItems);

  return (
    // Without a view of its own, its places would lie below the page's ground as well.
    <View collapsable={false} style={{ width, height: step * GridColumnsQuantity }}>
      {slots.map((item, index) => {
        const { x, y } = getGridPositionByIndex({ index, itemSize: step - GridCanvasItemsPxGap });
        if (!item) return <GridEmptyItem key={index} x={x} y={y} size={step} />;
        const position = slots.slice(0, index).filter(Boolean).length;
        return (
          <GridImageItem
            key={item.hash}
            x={x}
            y={y}
            size={step}
            item={item}
            enabled={enabled}
            onPress={() => onItemPress?.(position, item)}
          />
        );
      })}
    </View>
  );
}

const getGridPositionByIndex = ({ index, itemSize }: { index: number; itemSize: number }) => ({
  x: (index % GridRowsQuantity) * (itemSize + GridCanvasItemsPxGap),
  y: Math.floor(index / GridRowsQuantity) * (itemSize + GridCanvasItemsPxGap),
});

function GridEmptyItem({ x, y, size }: { x: number; y: number; size: number }) {
  const side = size - GridCanvasItemsPxGap;
  return (
    <View style={[styles.empty, { left: x, top: y, width: side, height: side }]}>
      <Icon name="gridPlus" size={10} color={Color.WHITE_50} />
    </View>
  );
}

const styles = StyleSheet.create({
  empty: {
    ...BELOW,
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.WHITE_10,
  },
});
