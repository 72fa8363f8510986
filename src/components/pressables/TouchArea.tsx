import type { PressableProps } from 'react-native';

/** Android widens the area of a pressable by its `hitSlop` itself. */
export const TouchArea = (_props: Pick<PressableProps, 'hitSlop'>) => null;
