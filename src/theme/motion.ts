import { FadeIn, FadeOut, LinearTransition } from 'react-native-reanimated';

/** The standard animations for `entering`, `exiting` and `layout`. */
export const APPEAR = FadeIn.duration(200);
export const LEAVE = FadeOut.duration(150);
export const MAKE_ROOM = LinearTransition.duration(200);
