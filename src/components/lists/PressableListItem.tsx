import { Children, type PropsWithChildren } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { PressableHighlight, type PressableHighlightProps } from '#/components/pressables/PressableHighlight';

export const DEFAULT_PRESSABLE_LIST_ITEM_PADDING_VERTICAL = 6;

/** A row that leads somewhere. It may hold buttons of its own, which is why it isn't one. */
export function PressableListItem({ style, ...props }: PressableHighlightProps) {
  return <PressableHighlight role="link" haptic="selection" {...props} style={[styles.item, style]} />;
}

/** Pushes its one or two children to the ends of a line. */
PressableListItem.Row = function PressableListItemRow({
  style,
  children,
}: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) {
  if (Children.toArray(children).length > 2) {
    throw new Error('Row content cannot have more than 2 child components');
  }
  return <View style={[styles.row, style]}>{children}</View>;
};

const styles = StyleSheet.create({
  item: {
    paddingHorizontal: 16,
    paddingVertical: DEFAULT_PRESSABLE_LIST_ITEM_PADDING_VERTICAL,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
  },
});
