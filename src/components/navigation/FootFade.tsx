import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { PLAYER_BOTTOM_TABS_GAP } from '#/navigation/tabBarMetrics';
import { Color } from '#/theme/Color';

const FADE_HEIGHT = 32;
/** Nothing of a row may show below the player. */
const SOLID_HEIGHT = PLAYER_BOTTOM_TABS_GAP;

interface Props {
  /** The height of what floats there, when it takes the whole width: no row may show through its gaps. */
  raisedBy?: number;
}

/** Lists end softly above the tabs. Screens with `hasOwnFoot` draw it themselves, below what floats over their list. */
export function FootFade({ raisedBy = 0 }: Props) {
  const height = FADE_HEIGHT + SOLID_HEIGHT + raisedBy;
  return (
    <LinearGradient
      pointerEvents="none"
      colors={['hsla(240, 6%, 10%, 0)', Color.BLACK_90_SOLID, Color.BLACK_90_SOLID]}
      locations={[0, FADE_HEIGHT / height, 1]}
      style={[styles.fade, { height }]}
    />
  );
}

const styles = StyleSheet.create({
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
