import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { Color } from '#/theme/Color';

/** Transparent black would darken the fade. */
const GROUNDS = {
  screen: [Color.BLACK_90_SOLID, 'hsla(240, 6%, 10%, 0)'],
  sheet: [Color.BLACK_86_SOLID, 'rgba(34, 34, 38, 0)'],
} as const;

export const EDGE_FADE_HEIGHT = 24;

interface Props {
  edge: 'top' | 'bottom';
  on?: keyof typeof GROUNDS;
}

/** Rows leave softly at an edge, which also says that there are more. */
export const EdgeFade = ({ edge, on = 'screen' }: Props) => {
  const [solid, clear] = GROUNDS[on];
  return (
    <LinearGradient
      pointerEvents="none"
      colors={edge === 'top' ? [solid, clear] : [clear, solid]}
      style={[styles.fade, { [edge]: 0 }]}
    />
  );
};

const styles = StyleSheet.create({
  fade: { position: 'absolute', left: 0, right: 0, height: EDGE_FADE_HEIGHT },
});
