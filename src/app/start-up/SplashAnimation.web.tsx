import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { laterPart } from '#/platform/loading/laterPart';
import { Color } from '#/theme/Color';

const LottieIcon = laterPart(async () => (await import('#/components/icons/LottieIcon')).LottieIcon);

/** Most starts are over before the player has come. Until then the logo of the page itself goes on. */
const LONG_START_MS = 400;

export function SplashAnimation() {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), LONG_START_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.animation}>
      {isLong ? (
        <LottieIcon source={require('#/assets/motion/splash.json')} style={styles.animation} loop={false} />
      ) : (
        <Icon name="ObluneLogo" width={80} color={Color.WHITE} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ animation: { width: 80, height: 48 } });
