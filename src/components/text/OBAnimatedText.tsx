import Animated from 'react-native-reanimated';

import { OBText } from './OBText';

/** `OBText` for styles that are animated. */
export const OBAnimatedText = Animated.createAnimatedComponent(OBText);
