import type { PropsWithChildren } from 'react';
import Animated, { FadeIn } from 'react-native-reanimated';

/** Fades in after a while: what is over by then is never seen. */
export const AppearingLate = ({ after, children }: PropsWithChildren<{ after: number }>) => (
  <Animated.View entering={FadeIn.delay(after)}>{children}</Animated.View>
);
