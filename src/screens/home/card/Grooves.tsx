import { StyleSheet, View } from 'react-native';

import { MUSIC_MEET_CARD_AVATAR_SIZE as SIZE } from '../deck/homeCardLayout';

const FIRST_RADIUS = 131;
const STEP = 44;
const STRENGTHS = [0.16, 0.11, 0.08, 0.06, 0.04];

const rings = STRENGTHS.map((strength, place) => {
  const radius = FIRST_RADIUS + place * STEP;
  return {
    left: SIZE / 2 - radius,
    top: SIZE / 2 - radius,
    width: 2 * radius,
    height: 2 * radius,
    borderRadius: radius,
    borderColor: `rgba(255, 255, 255, ${strength})`,
  };
});

/** The record that the picture lies on. */
export const Grooves = () => (
  <View aria-hidden pointerEvents="none" style={StyleSheet.absoluteFill}>
    {rings.map((ring) => (
      <View key={ring.width} style={[styles.ring, ring]} />
    ))}
  </View>
);

const styles = StyleSheet.create({ ring: { position: 'absolute', borderWidth: 1 } });
