import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { Color } from '#/theme/Color';

/** Darkens a cover: slightly all over, and more behind the bar with the handle. */
export const CoverShade = () => (
  <>
    <LinearGradient colors={[Color.BLACK_30, Color.BLACK_10]} style={StyleSheet.absoluteFill} />
    <LinearGradient colors={[Color.BLACK_60, Color.BLACK_40, Color.TRANSPARENT]} style={styles.bar} />
  </>
);

const styles = StyleSheet.create({ bar: { position: 'absolute', top: 0, left: 0, right: 0, height: 120 } });
