import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';

import { dragHeader } from './dragHeader';
import type { HeaderHandleProps } from './types';

/** Lies in front of the pages, and scrolls the visible one when it is dragged or the wheel turns over it. */
export function HeaderHandle({ hand, children }: HeaderHandleProps) {
  const handle = useRef<View>(null);
  const onWheel = useEffectEvent(({ deltaY }: WheelEvent) => hand.turn(deltaY));
  useEffect(() => {
    const element = handle.current as unknown as HTMLElement;
    const turn = (event: WheelEvent) => onWheel(event);
    element.addEventListener('wheel', turn, { passive: true });
    return () => element.removeEventListener('wheel', turn);
  }, []);

  return (
    <GestureDetector gesture={dragHeader(hand)} touchAction="pan-x">
      <View ref={handle}>{children}</View>
    </GestureDetector>
  );
}
