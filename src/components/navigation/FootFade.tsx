import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { PLAYER_BOTTOM_TABS_GAP } from '#/navigation/tabBarMetrics';
import { Color } from '#/theme/Color';

const FADE_HEIGHT = 32;
/** Below the player nothing of a row may show. */
const SOLID_HEIGHT = PLAYER_BOTTOM_TABS_GAP;

/** Lists end softly above the tabs. Screens with `hasOwnFoot` draw it themselves, below what floats over their list. */
export const FootFade = () => (
  <LinearGradient
    pointerEvents="none"
    colors={['hsla(240, 6%, 10%, 0)', Color.BLACK_90_SOLID, Color.BLACK_90_SOLID]}
    locations={[0, FADE_HEIGHT / (FADE_HEIGHT + SOLID_HEIGHT), 1]}
    style={styles.fade}
  />
);

const styles = StyleSheet.create({
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: FADE_HEIGHT + SOLID_HEIGHT },
});
