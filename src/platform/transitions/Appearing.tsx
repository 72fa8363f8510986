import type { ViewProps } from 'react-native';
import Animated from 'react-native-reanimated';

import { APPEAR, LEAVE } from '#/theme/motion';

/** A view that fades in when it appears, and out when it goes. */
export const Appearing = (props: ViewProps) => <Animated.View {...props} entering={APPEAR} exiting={LEAVE} />;
