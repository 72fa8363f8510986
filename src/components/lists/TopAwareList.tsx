import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { useImperativeHandle, useInsertionEffect, useRef, type Ref } from 'react';

interface Props<Row> extends FlashListProps<Row> {
  ref?: Ref<FlashListRef<Row>>;
}

/**
 * Keeps the visible rows in place when others come above them, as the list does by itself, but not while its
 * top is on the screen: there the new rows show, and nothing scrolls away.
 */
export function TopAwareList<Row>({ ref, ...props }: Props<Row>) {
  const { data, keyExtractor } = props;
  const list = useRef<FlashListRef<Row>>(null);
  useImperativeHandle(ref, () => list.current!, []);

  const first = data?.[0];
  const firstKey = first === undefined ? undefined : keyExtractor?.(first, 0);
  // Earlier than the list's own layout effect, which corrects the offset.
  useInsertionEffect(() => {
    const { current } = list;
    if (current && current.getAbsoluteLastScrollOffset() <= current.getFirstItemOffset())
      current.prepareForLayoutAnimationRender();
  }, [firstKey]);

  return <FlashList {...props} ref={list} />;
}
