import type { PropsWithChildren } from 'react';
import Animated, { FadeIn } from 'react-native-reanimated';

/** Fades in after a while, so that short waits show nothing. */
export const AppearingLate = ({ after, children }: PropsWithChildren<{ after: number }>) => (
  <Animated.View entering={FadeIn.delay(after)}>{children}</Animated.View>
);
