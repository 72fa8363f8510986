import { View } from 'react-native';
import Sortable, { type SortableGridProps } from 'react-native-sortables';

import { useMouseDrag } from './useMouseDrag';

/**
 * Items that a long press lifts, or a mouse at once, and a drag moves; `onDragEnd` reports the new order. One column
 * makes it a list. With `customHandle` only what stands in a `SortableGrid.Handle` can be dragged.
 */
export function SortableGrid<Item>(props: SortableGridProps<Item>) {
  const { areaRef, activation } = useMouseDrag();
  return (
    <View ref={areaRef}>
      <Sortable.Grid
        hapticsEnabled
        overDrag="none"
        enableActiveItemSnap={false}
        activeItemScale={1.05}
        activeItemShadowOpacity={0}
        inactiveItemOpacity={1}
        itemEntering={null}
        itemExiting={null}
        {...activation}
        {...props}
      />
    </View>
  );
}

/** Where an item is grabbed; its `mode` keeps an item in its place. */
SortableGrid.Handle = Sortable.Handle;
/** A pressable inside an item, which dragging doesn't trigger. */
SortableGrid.Touchable = Sortable.Touchable;
