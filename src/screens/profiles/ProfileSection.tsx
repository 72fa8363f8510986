import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

/** A part of a profile's page. */
export const ProfileSection = ({ children }: { children: ReactNode }) => (
  <View style={styles.section}>{children}</View>
);

/** A horizontal row that runs off the screen at both edges. */
export const SectionRow = ({ children, gap = 12 }: { children: ReactNode; gap?: number }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.row}
    contentContainerStyle={[styles.rowContent, { gap }]}
  >
    {children}
  </ScrollView>
);

const EDGE = 16;

const styles = StyleSheet.create({
  section: { paddingHorizontal: EDGE },
  row: { marginHorizontal: -EDGE },
  rowContent: { paddingHorizontal: EDGE },
});
