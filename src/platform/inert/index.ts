import type { RefObject } from 'react';
import type { View } from 'react-native';

/** `aria-hidden` is all that Android needs. */
export function useInert(_ref: RefObject<View | null>, _isInert: boolean) {}
