import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

/** Both have to stand out from whatever the camera sees. */
const LINE = '#CCFF00';
const SHADE = 'rgba(0, 0, 0, 0.55)';

const FACE =
  'M50 4C24 4 13 24 13 52C13 86 29 126 50 126C71 126 87 86 87 52C87 24 76 4 50 4Z' +
  'M13 56C3 50 3 74 16 80M87 56C97 50 97 74 84 80';
const HAND =
  'M36 148V132C24 124 16 110 10 98C6 90 16 84 22 91L32 104V20C32 7 51 7 51 20V72C51 62 67 62 67 72V88' +
  'M67 74C67 66 82 67 82 77V90M82 80C83 74 96 76 96 85V106C96 118 90 126 84 132V148M51 72V86';

export const FaceAndFingerOverlay = () => (
  <View aria-hidden pointerEvents="none" style={styles.area}>
    <Svg viewBox="0 0 100 130" preserveAspectRatio="xMidYMax" width="60%" height="60%" style={styles.face}>
      <Path d={FACE} fill="none" stroke={SHADE} strokeWidth={3} />
      <Path d={FACE} fill="none" stroke={LINE} strokeWidth={1.5} />
    </Svg>
    <Svg viewBox="0 0 104 150" width="50%" height="45%" style={styles.hand}>
      <Path d={HAND} fill="none" stroke={SHADE} strokeWidth={5} strokeDasharray="6 4" strokeLinecap="round" />
      <Path d={HAND} fill="none" stroke={LINE} strokeWidth={2.5} strokeDasharray="6 4" />
    </Svg>
  </View>
);

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, padding: 16 },
  face: { alignSelf: 'flex-end' },
  hand: { marginTop: '-20%' },
});
