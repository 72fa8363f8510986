import { StyleSheet, View } from 'react-native';

/** From the innermost out, each 44 further. */
const RADIUS = 131;
const STEP = 44;
const OPACITIES = [0.16, 0.11, 0.08, 0.06, 0.04];

/** The grooves of a record around whatever stands in the middle. */
export const Grooves = ({ color }: { color: string }) => (
  <View pointerEvents="none" style={styles.middle}>
    {OPACITIES.map((opacity, index) => {
      const radius = RADIUS + index * STEP;
      const size = { width: radius * 2, height: radius * 2, borderRadius: radius };
      return <View key={opacity} style={[styles.groove, size, { opacity, borderColor: color }]} />;
    })}
  </View>
);

const styles = StyleSheet.create({
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  groove: { position: 'absolute', borderWidth: 1 },
});
