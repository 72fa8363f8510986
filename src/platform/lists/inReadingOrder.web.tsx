import type { ReactElement } from 'react';
import { ScrollView, StyleSheet, type ScrollViewProps, type ViewStyle } from 'react-native';

/**
 * Browsers read a page, and go through it with Tab, in the order of its elements: an inverted list's would begin at the
 * foot.
 */
const Upwards = ({ children, contentContainerStyle, ...props }: ScrollViewProps) => (
  <ScrollView {...props} contentContainerStyle={[contentContainerStyle, styles.upwards]}>
    {(children as ReactElement[]).toReversed()}
  </ScrollView>
);

export const inReadingOrder = {
  renderScrollComponent: (props: ScrollViewProps) => <Upwards {...props} />,
  // It comes first on the page, and a browser would keep it in its place instead of what is being read.
  ListFooterComponentStyle: { overflowAnchor: 'none' } as ViewStyle,
};

const styles = StyleSheet.create({
  // Few rows stay at the start, as in any list.
  upwards: { flexDirection: 'column-reverse', justifyContent: 'flex-end' },
});
