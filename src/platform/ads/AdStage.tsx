import { useSyncExternalStore } from 'react';

import { laterPart } from '#/platform/loading/laterPart';
import { playingAd } from './testAds';

const PlayingAd = laterPart(async () => (await import('./PlayingAd')).PlayingAd);

/** Where the test ad plays that takes the place of a real one. */
export function AdStage() {
  const ad = useSyncExternalStore(playingAd.subscribe, playingAd.current);
  return ad && <PlayingAd key={ad.title} ad={ad} />;
}
