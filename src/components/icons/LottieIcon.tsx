import { StyleSheet } from 'react-native';

import { VectorAnimation, type VectorAnimationProps } from '#/components/media/VectorAnimation';

export const LottieIcon = ({ style, ...props }: VectorAnimationProps) => (
  <VectorAnimation {...props} style={[styles.icon, style]} />
);

const styles = StyleSheet.create({ icon: { width: 40, height: 40 } });
