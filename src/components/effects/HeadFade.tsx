import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { Color } from '#/theme/Color';

/** A list's rows leave softly below what stands above it. */
export const HeadFade = () => (
  <LinearGradient
    pointerEvents="none"
    // Transparent black would darken the fade.
    colors={[Color.BLACK_90_SOLID, 'hsla(240, 6%, 10%, 0)']}
    style={styles.fade}
  />
);

const styles = StyleSheet.create({ fade: { position: 'absolute', top: 0, left: 0, right: 0, height: 24 } });
