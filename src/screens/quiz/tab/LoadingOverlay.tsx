import { StyleSheet, View } from 'react-native';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { Color } from '#/theme/Color';

/** Dims what it lies over while that is busy. */
export const LoadingOverlay = () => (
  <View style={styles.overlay}>
    <ObluneActivityIndicator />
  </View>
);

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.BLACK_60,
  },
});
