import { ScrollView, StyleSheet } from 'react-native';

import type { IndentedRowProps } from './types';

export const IndentedRow = ({ indent, contentContainerStyle, children }: IndentedRowProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.passing}
    contentContainerStyle={[contentContainerStyle, styles.passing, { paddingLeft: indent }]}
  >
    {children}
  </ScrollView>
);

/** Only what is in the row takes touches. A drag that begins there still moves it. */
const styles = StyleSheet.create({ passing: { pointerEvents: 'box-none' } });
