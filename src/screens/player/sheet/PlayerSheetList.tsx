import { BottomSheetFlatList, type BottomSheetFlatListMethods } from '@gorhom/bottom-sheet';
import { useFocusEffect } from '@react-navigation/native';
import { useRef, type RefObject } from 'react';
import type { FlatListProps } from 'react-native';

import { ObluneRefreshControl } from '#/components/lists/ObluneRefreshControl';
import { useOnSheetRaised } from './useOnSheetRaised';

const whenOnTop = useFocusEffect;

interface Props<Row> extends FlatListProps<Row> {
  listRef?: RefObject<BottomSheetFlatListMethods | null>;
}

/**
 * A list of one of the sheet's screens: pulled down at its top, it refreshes, or pulls the sheet when it can't. The
 * sheet knows one list at a time, so each one reports whenever its screen is the one on top.
 */
export function PlayerSheetList<Row>({ listRef, ...props }: Props<Row>) {
  const ownRef = useRef<BottomSheetFlatListMethods>(null);
  const ref = listRef ?? ownRef;
  // A resting sheet shows the beginning.
  useOnSheetRaised((isRaised) => {
    if (!isRaised) ref.current?.scrollToOffset({ offset: 0, animated: false });
  });
  const { refreshing, onRefresh } = props;
  return (
    <BottomSheetFlatList
      ref={ref}
      focusHook={whenOnTop}
      {...props}
      // Android's comes from the sheet.
      refreshControl={
        onRefresh ? <ObluneRefreshControl refreshing={!!refreshing} onRefresh={onRefresh} /> : undefined
      }
    />
  );
}
