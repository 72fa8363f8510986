import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

/**
 * A finger has to rest before it drags, or it scrolls. A mouse drags at once; only a quick click lifts
 * nothing.
 */
const FINGER = { delay: 200, slack: 5 };
const MOUSE = { delay: 80, slack: Infinity };

/** Lets a mouse drag without a pause. */
export function useMouseDrag() {
  const areaRef = useRef<View>(null);
  const dragActivationDelay = useSharedValue(FINGER.delay);
  const dragActivationFailOffset = useSharedValue(FINGER.slack);

  useEffect(() => {
    const area = areaRef.current as unknown as HTMLElement;
    const controller = new AbortController();
    const early = { capture: true, signal: controller.signal };

    // It comes before the press, for a finger too.
    const adapt = ({ pointerType }: PointerEvent) => {
      const { delay, slack } = pointerType === 'mouse' ? MOUSE : FINGER;
      dragActivationDelay.set(delay);
      dragActivationFailOffset.set(slack);
    };
    const press = (event: PointerEvent) => {
      // The context menu of another button would swallow the release.
      if (event.button > 0) event.stopPropagation();
    };
    area.addEventListener('pointerover', adapt, early);
    area.addEventListener('pointerdown', press, early);
    return () => controller.abort();
  }, [dragActivationDelay, dragActivationFailOffset]);

  return { areaRef, activation: { dragActivationDelay, dragActivationFailOffset } };
}
