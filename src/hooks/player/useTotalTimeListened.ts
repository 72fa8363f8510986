import { useEffect } from 'react';

import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { useIsInFront } from '#/hooks/app-state/useAppState';
import { runLater } from '#/platform/audio';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { TotalTimeListenedAtom } from '#/states/Player/totalTimeListenedAtom';
import { useOptimisticPlaying } from './useAudioPlayerState';

const SESSION_ENDS_AFTER_MS = 5 * 60_000;

function reportTimeListened() {
  const seconds = AppAtomStore.get(TotalTimeListenedAtom);
  if (seconds <= 0) return;
  Analytics.trackEvent(AnalyticsEvent.PLAYER_SESSION_TIME_LISTENED, { time_listened: seconds });
  AppAtomStore.set(TotalTimeListenedAtom, 0);
}

/**
 * Reports the time listened once the app has been silent for a while, and at the start what an earlier run
 * has left.
 */
export function useTotalTimeListened() {
  const isInFront = useIsInFront();
  const isPlaying = useOptimisticPlaying();

  useEffect(reportTimeListened, []);
  useEffect(() => {
    if (!isInFront && !isPlaying) return runLater(reportTimeListened, SESSION_ENDS_AFTER_MS);
  }, [isInFront, isPlaying]);
}
