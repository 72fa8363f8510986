import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { laterPart } from '#/platform/loading/laterPart';

const LottieIcon = laterPart(async () => (await import('#/components/icons/LottieIcon')).LottieIcon);

/** Most starts are over before the player has come, and would only be held up by it. */
const LONG_START_MS = 400;

export function SplashAnimation() {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), LONG_START_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.animation}>
      {isLong && (
        <LottieIcon source={require('#/assets/motion/splash.json')} style={styles.animation} loop={false} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ animation: { width: 80, height: 48 } });
