import { StyleSheet, View } from 'react-native';

import { Color } from '#/theme/Color';

/** Stands for somebody whose account is gone: a letter would look like a name. */
export const GoneAvatar = ({ size }: { size: number }) => (
  <View style={[styles.ground, { width: size, height: size, borderRadius: size / 2 }]}>
    <View style={[styles.shape, { top: 0.22 * size, width: 0.34 * size, height: 0.34 * size }]} />
    <View style={[styles.shape, { top: 0.64 * size, width: 0.68 * size, height: 0.68 * size }]} />
  </View>
);

const styles = StyleSheet.create({
  ground: { overflow: 'hidden', alignItems: 'center', backgroundColor: Color.WHITE_10_SOLID },
  shape: { position: 'absolute', borderRadius: 99, backgroundColor: Color.BLACK_50_SOLID },
});
