import { useEffect, useEffectEvent, useRef } from 'react';

import { usePlaySoundFromLocalAsset } from './usePlaySoundFromLocalAsset';

/** Plays a sound the first time that it is due, and never again. */
export function useSoundOnce(asset: number, isDue: boolean) {
  const playSound = usePlaySoundFromLocalAsset(asset);
  const hasPlayed = useRef(false);
  const play = useEffectEvent(() => void playSound());
  useEffect(() => {
    if (!isDue || hasPlayed.current) return;
    hasPlayed.current = true;
    play();
  }, [isDue]);
}
