import type { PropsWithChildren } from 'react';
import { Dimensions, useWindowDimensions } from 'react-native';

import type { Frame, FrameSize } from './types';

export type { Frame, FrameSize };

export const frame: Frame = {
  current() {
    const { width, height } = Dimensions.get('window');
    return { width, height };
  },
  toFrameX: (pageX) => pageX,
  toFrameY: (pageY) => pageY,
};

export function useFrame(): FrameSize {
  const { width, height } = useWindowDimensions();
  return { width, height };
}

/** The phone itself is the frame. */
export const PhoneFrame = ({ children }: PropsWithChildren) => children;
