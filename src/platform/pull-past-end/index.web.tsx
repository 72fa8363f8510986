import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';

import type { PullPastEndProps } from './types';

const finger = ({ touches }: TouchEvent) => touches[0]?.clientX ?? 0;

/** Detects a horizontal list being pulled past its end, which browsers don't report. */
export function PullPastEnd({ distance, onPull, children }: PullPastEndProps) {
  const frame = useRef<View>(null);
  const pulled = useEffectEvent(onPull);

  useEffect(() => {
    const room = frame.current as unknown as HTMLElement;
    const controller = new AbortController();
    const options = { signal: controller.signal, passive: true };
    let from: number | null = null;
    let isOver = false;
    const begin = () => {
      from = null;
      isOver = false;
    };
    const move = (event: TouchEvent) => {
      const list = room.firstElementChild!;
      const isAtEnd = list.scrollLeft + list.clientWidth >= list.scrollWidth - 1;
      from = isAtEnd ? (from ?? finger(event)) : null;
      if (isOver || from === null || from - finger(event) <= distance) return;
      isOver = true;
      pulled();
    };
    room.addEventListener('touchstart', begin, options);
    room.addEventListener('touchmove', move, options);
    return () => controller.abort();
  }, [distance]);

  return <View ref={frame}>{children({})}</View>;
}
