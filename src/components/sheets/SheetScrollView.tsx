import { Platform, ScrollView, StyleSheet, type ScrollViewProps } from 'react-native';

import { Color } from '#/theme/Color';

/**
 * For what scrolls in a sheet with a route. Android's sheet takes each pull down for itself, unless what scrolls is
 * `nestedScrollEnabled`. From a view that has nothing to scroll it then gets none, and can't be pulled closed: so there
 * always is a little.
 */
export const SheetScrollView = ({ contentContainerStyle, ...props }: ScrollViewProps) => (
  <ScrollView
    nestedScrollEnabled
    showsVerticalScrollIndicator={false}
    {...props}
    contentContainerStyle={[contentContainerStyle, styles.contents]}
  />
);

const SPARE = Platform.OS === 'android' ? 2 : 0;

const styles = StyleSheet.create({
  // An empty edge, so that it isn't the last card that is cut off.
  contents: { flexGrow: 1, marginBottom: -SPARE, borderBottomWidth: SPARE, borderColor: Color.TRANSPARENT },
});
