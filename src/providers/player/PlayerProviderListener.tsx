import { useEffect, useRef } from 'react';

import { useAudioPlayerController } from '#/hooks/player/useAudioPlayerController';
import { useActivePlayable } from '#/hooks/player/useAudioPlayerState';
import { useTotalTimeListened } from '#/hooks/player/useTotalTimeListened';

const SETTLED_AFTER_MS = 500;

/** Follows the active track, and tells when the listener has stopped skipping. */
export function PlayerProviderListener() {
  useTotalTimeListened();
  const activePlayable = useActivePlayable();
  const { setDebouncedActivePlayerItem, setDebouncingActivePlayerItem } = useAudioPlayerController();
  const isFirst = useRef(true);
  // The same track may come again, with the whole of it in place of its preview: nobody has skipped then.
  const release = activePlayable?.itemReleaseId;

  useEffect(
    () => setDebouncedActivePlayerItem(activePlayable),
    [activePlayable, setDebouncedActivePlayerItem],
  );

  useEffect(() => {
    if (isFirst.current) {
      isFirst.current = false;
      return;
    }
    setDebouncingActivePlayerItem(true);
    const timer = setTimeout(() => setDebouncingActivePlayerItem(false), SETTLED_AFTER_MS);
    return () => clearTimeout(timer);
  }, [release, setDebouncingActivePlayerItem]);

  return null;
}
