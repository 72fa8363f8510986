import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { Color } from '#/theme/Color';

const SHADES = {
  top: [Color.BLACK_30, Color.TRANSPARENT],
  bottom: [Color.TRANSPARENT, Color.BLACK_60],
} as const;

/** The dark between a picture and the words on it, at the edge where they stand. */
export const Scrim = ({ edge = 'bottom' }: { edge?: keyof typeof SHADES }) => (
  <LinearGradient pointerEvents="none" colors={SHADES[edge]} style={[styles.scrim, { [edge]: 0 }]} />
);

const styles = StyleSheet.create({ scrim: { position: 'absolute', left: 0, right: 0, height: '45%' } });
