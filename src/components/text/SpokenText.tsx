import { StyleSheet } from 'react-native';

import { TRANSPARENT_TEXT_COLOR } from '#/theme/Color';
import { OBText } from './OBText';

/** For screen readers alone, which read it out whenever it changes. */
export const SpokenText = ({ children }: { children?: string }) => (
  <OBText aria-live="polite" style={styles.spoken}>
    {children}
  </OBText>
);

const styles = StyleSheet.create({
  spoken: {
    position: 'absolute',
    width: 1,
    height: 1,
    overflow: 'hidden',
    pointerEvents: 'none',
    color: TRANSPARENT_TEXT_COLOR,
  },
});
