import { StyleSheet } from 'react-native';

import { LottieIcon } from '#/components/icons/LottieIcon';

export const SplashAnimation = () => (
  <LottieIcon source={require('#/assets/motion/splash.json')} style={styles.animation} loop={false} />
);

const styles = StyleSheet.create({ animation: { width: 80, height: 48 } });
