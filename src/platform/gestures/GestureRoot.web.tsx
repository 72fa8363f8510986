import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** In the browser each gesture listens to its own element. */
export const GestureRoot = ({ children }: PropsWithChildren) => <View style={styles.root}>{children}</View>;

const styles = StyleSheet.create({ root: { flex: 1 } });
