import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { StartLogo } from '#/components/icons/StartLogo';
import { laterPart } from '#/platform/loading/laterPart';

const LottieIcon = laterPart(() => import('#/components/icons/LottieIcon'));

/** Most starts are over before the player has loaded. Until then the page's own logo stays. */
const LONG_START_MS = 400;

export function SplashAnimation() {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), LONG_START_MS);
    return () => clearTimeout(timer);
  }, []);
  if (!isLong) return <StartLogo />;
  return <LottieIcon source={require('#/assets/motion/splash.json')} style={styles.animation} loop={false} />;
}

const styles = StyleSheet.create({ animation: { width: 80, height: 48 } });
