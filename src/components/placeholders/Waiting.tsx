import { StyleSheet, View } from 'react-native';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { AppearingLate } from '#/platform/transitions/AppearingLate';

/** Most answers come sooner. */
const WONDER_MS = 300;

/** Stands in the middle of a screen or sheet whose shape isn't known yet. */
export const Waiting = () => (
  <View style={styles.middle}>
    <AppearingLate after={WONDER_MS}>
      <ObluneActivityIndicator />
    </AppearingLate>
  </View>
);

const styles = StyleSheet.create({
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
