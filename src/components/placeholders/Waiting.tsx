import { StyleSheet, View } from 'react-native';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';

/** Stands in the middle of a screen or sheet whose shape isn't known yet. */
export const Waiting = () => (
  <View style={styles.middle}>
    <ObluneActivityIndicator />
  </View>
);

const styles = StyleSheet.create({
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
