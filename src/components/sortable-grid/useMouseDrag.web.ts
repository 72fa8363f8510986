import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

/**
 * A finger has to rest before it drags, or it scrolls. A mouse drags at once; only a quick click lifts
 * nothing.
 */
const FINGER = { delay: 200, slack: 5 };
const MOUSE = { delay: 80, slack: Infinity };

/** Lets a mouse drag without a pause, and keeps the browser from taking the end of a drag for a click. */
export function useMouseDrag() {
  const areaRef = useRef<View>(null);
  const dragActivationDelay = useSharedValue(FINGER.delay);
  const dragActivationFailOffset = useSharedValue(FINGER.slack);

  useEffect(() => {
    const area = areaRef.current as unknown as HTMLElement;
    const controller = new AbortController();
    const early = { capture: true, signal: controller.signal };
    let start = { clientX: 0, clientY: 0 };

    // It comes before the press, for a finger too.
    const adapt = ({ pointerType }: PointerEvent) => {
      const { delay, slack } = pointerType === 'mouse' ? MOUSE : FINGER;
      dragActivationDelay.set(delay);
      dragActivationFailOffset.set(slack);
    };
    const press = (event: PointerEvent) => {
      start = event;
      // The context menu of another button would swallow the release.
      if (event.button > 0) event.stopPropagation();
    };
    const click = (event: MouseEvent) => {
      const way = Math.hypot(event.clientX - start.clientX, event.clientY - start.clientY);
      // Keys click too, without a position.
      if (event.detail > 0 && way > FINGER.slack) event.stopPropagation();
    };
    area.addEventListener('pointerover', adapt, early);
    area.addEventListener('pointerdown', press, early);
    area.addEventListener('click', click, early);
    return () => controller.abort();
  }, [dragActivationDelay, dragActivationFailOffset]);

  return { areaRef, activation: { dragActivationDelay, dragActivationFailOffset } };
}
