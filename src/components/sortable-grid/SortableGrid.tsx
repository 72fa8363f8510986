import Sortable, { type SortableGridProps } from 'react-native-sortables';

/**
 * Items that a long press lifts and a drag moves; `onDragEnd` reports the new order. One column makes it a list.
 * With `customHandle` only what stands in a `SortableGrid.Handle` can be dragged.
 */
export function SortableGrid<Item>(props: SortableGridProps<Item>) {
  return (
    <Sortable.Grid
      hapticsEnabled
      overDrag="none"
      enableActiveItemSnap={false}
      activeItemScale={1.05}
      activeItemShadowOpacity={0}
      inactiveItemOpacity={1}
      itemEntering={null}
      itemExiting={null}
      {...props}
    />
  );
}

/** Where an item is grabbed; its `mode` keeps an item in its place. */
SortableGrid.Handle = Sortable.Handle;
/** A press inside an item that a drag doesn't set off. */
SortableGrid.Touchable = Sortable.Touchable;
