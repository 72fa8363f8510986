import { Children, type PropsWithChildren } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { PressableHighlight, type PressableHighlightProps } from '#/components/pressables/PressableHighlight';
import { hapticFeedback } from '#/platform/haptics';
import { Color } from '#/theme/Color';

export const DEFAULT_PRESSABLE_LIST_ITEM_PADDING_VERTICAL = 6;

/** A row that leads somewhere. It may hold buttons of its own, which is why it isn't one. */
export function PressableListItem({ onPress, style, ...props }: PressableHighlightProps) {
  return (
    <PressableHighlight
      role="link"
      highlightColor={Color.WHITE_5}
      {...props}
      style={[styles.item, style]}
      onPress={
        onPress &&
        ((event) => {
          hapticFeedback('selection');
          onPress(event);
        })
      }
    />
  );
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
