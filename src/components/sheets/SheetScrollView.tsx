import { Platform, ScrollView, StyleSheet, type ScrollViewProps } from 'react-native';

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

const styles = StyleSheet.create({
  contents: { flexGrow: 1, marginBottom: Platform.OS === 'android' ? -2 : 0 },
});
