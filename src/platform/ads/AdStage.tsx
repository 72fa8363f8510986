import { useSyncExternalStore } from 'react';

import { laterPart } from '#/platform/loading/laterPart';
import { playingAd } from './testAds';

const PlayingAd = laterPart(() => import('./PlayingAd'));

/** Plays the test ad that stands in for a real one. */
export function AdStage() {
  const ad = useSyncExternalStore(playingAd.subscribe, playingAd.current);
  return ad && <PlayingAd key={ad.title} ad={ad} />;
}
