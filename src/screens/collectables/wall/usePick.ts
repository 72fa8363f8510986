import { useRef } from 'react';

import { useGoBack } from '#/hooks/navigation/useGoBack';
import { reportFailure } from '#/services/toast/reportFailure';
import type { TrackItem } from '#/transformers/item/types';

/** Hangs the picked track on the wall, one at a time, and leads back; after a failure another one can be picked. */
export function usePick(hang: (item: TrackItem) => Promise<void>, onHung?: (item: TrackItem) => void) {
  const goBack = useGoBack();
  const isPicking = useRef(false);

  return async (item: TrackItem) => {
    if (isPicking.current) return;
    isPicking.current = true;
    try {
      await hang(item);
      goBack();
      onHung?.(item);
    } catch (error) {
      reportFailure('[Wall] The track was not placed', { error });
    } finally {
      isPicking.current = false;
    }
  };
}
