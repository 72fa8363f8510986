import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { Color } from '#/theme/Color';

/** Most waits are over before there is anything to say about them. */
const SILENT_MS = 800;

export function StartIsLoading() {
  return (
    <View style={styles.screen}>
      <Animated.View entering={FadeIn.delay(SILENT_MS)}>
        <ObluneActivityIndicator />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Color.BLACK },
});
