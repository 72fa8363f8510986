import { useRef, useState } from 'react';

import { isUntold } from '#/core/session/currentSession';
import { useGoBack } from '#/hooks/navigation/useGoBack';
import type { TrackItem } from '#/transformers/item/types';

/** Hangs the picked track on the wall, one at a time, and leads back; after a failure another one can be picked. */
export function usePick(hang: (item: TrackItem) => Promise<void>, onHung?: (item: TrackItem) => void) {
  const goBack = useGoBack();
  const isPicking = useRef(false);
  const [picked, setPicked] = useState<TrackItem>();

  const pick = async (item: TrackItem) => {
    if (isPicking.current) return;
    isPicking.current = true;
    setPicked(item);
    try {
      await hang(item);
      goBack();
      onHung?.(item);
    } catch (error) {
      // The wall shows how it stands.
      if (isUntold(error)) return goBack();
      isPicking.current = false;
      setPicked(undefined);
    }
  };
  return { picked, onItemPress: (item: TrackItem) => void pick(item) };
}
