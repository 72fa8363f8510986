import { StyleSheet, View } from 'react-native';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { AppearingLate } from '#/platform/transitions/AppearingLate';
import { Color } from '#/theme/Color';

/** Most waits are over before there is anything to say about them. */
const SILENT_MS = 800;

export function StartIsLoading() {
  return (
    <View style={styles.screen}>
      <AppearingLate after={SILENT_MS}>
        <ObluneActivityIndicator />
      </AppearingLate>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Color.BLACK },
});
