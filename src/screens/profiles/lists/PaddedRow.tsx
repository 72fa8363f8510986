import { StyleSheet, View, type ViewProps } from 'react-native';

import { DEFAULT_PRESSABLE_LIST_ITEM_PADDING_VERTICAL } from '#/components/lists/PressableListItem';

/** The padding of a list's row, for one that can't be pressed as a whole. */
export const PaddedRow = ({ style, ...props }: ViewProps) => <View {...props} style={[styles.row, style]} />;

const styles = StyleSheet.create({
  row: { paddingHorizontal: 16, paddingVertical: DEFAULT_PRESSABLE_LIST_ITEM_PADDING_VERTICAL },
});
