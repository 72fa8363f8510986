import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

const black = (strength: number) => `rgba(0, 0, 0, ${strength})`;

/** Lets a name be read over the lightest portrait, and ends without an edge. */
export const NameShade = () => (
  <LinearGradient
    pointerEvents="none"
    colors={[black(0.57), black(0.54), black(0.18), black(0)]}
    locations={[0, 0.2, 0.45, 0.75]}
    style={StyleSheet.absoluteFill}
  />
);
