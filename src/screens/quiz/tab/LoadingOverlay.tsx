import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { Color } from '#/theme/Color';

/** Dims what it lies over while that is busy. */
export const LoadingOverlay = ({ style, testID }: { style?: StyleProp<ViewStyle>; testID?: string }) => (
  <View testID={testID} style={[styles.overlay, style]}>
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
