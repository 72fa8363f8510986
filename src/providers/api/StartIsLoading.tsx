import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { StartLogo } from '#/components/icons/StartLogo';
import { splash } from '#/platform/splash';
import { AppearingLate } from '#/platform/transitions/AppearingLate';
import { Color } from '#/theme/Color';

/** Most waits are too short to mention. */
const SILENT_MS = 800;

export function StartIsLoading() {
  useEffect(() => {
    // Hidden by the system's own splash, the spinner would go unseen.
    const timer = setTimeout(splash.hide, SILENT_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={styles.screen}>
      <StartLogo />
      <View style={styles.wait}>
        <AppearingLate after={SILENT_MS}>
          <ObluneActivityIndicator />
        </AppearingLate>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Color.BLACK },
  // Below the logo, which stays where it is.
  wait: { position: 'absolute', top: '50%', marginTop: 56 },
});
