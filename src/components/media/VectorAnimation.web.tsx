import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import { useReducedMotion } from '#/platform/reduced-motion';
import type { VectorAnimationProps } from './VectorAnimation.types';

export type { VectorAnimationProps };

const FITTING = { cover: 'xMidYMid slice', contain: 'xMidYMid meet' };

/** The browser's player draws into the view's element; it loads with the first animation. */
export function VectorAnimation({
  source,
  loop = true,
  resizeMode = 'contain',
  style,
}: VectorAnimationProps) {
  const isStill = useReducedMotion();
  const box = useRef<View>(null);

  useEffect(() => {
    let stop: (() => void) | null = null;
    let isWanted = true;

    void import('lottie-web/build/player/lottie_light').then(({ default: player }) => {
      if (!isWanted || !box.current) return;
      const animation = player.loadAnimation({
        container: box.current as unknown as Element,
        // The player writes into the document, and several animations may share one.
        animationData: structuredClone(source),
        renderer: 'svg',
        loop: loop && !isStill,
        autoplay: !isStill,
        rendererSettings: { preserveAspectRatio: FITTING[resizeMode] },
      });
      stop = () => animation.destroy();
    });

    return () => {
      isWanted = false;
      stop?.();
    };
  }, [source, loop, resizeMode, isStill]);

  return <View ref={box} aria-hidden style={style} />;
}
