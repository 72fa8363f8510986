import { useAtomValue } from 'jotai';
import { useEffect } from 'react';

import { AdWatchedDocument, type AdWatchedInput } from '#/api/oblune/graphql/generated';
import { isFinalRefusal } from '#/api/oblune/oblune-client/errors';
import { pauseBeforeAsking } from '#/core/query/askAgainWhenMissing';
import { SessionEndedError } from '#/core/session/currentSession';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { change, operation } from '#/services/changes/change';
import { refreshCredits } from '#/services/currency/refreshCredits';
import { UnreportedAdsAtom } from '#/states/Ads/unreportedAdsAtom';

let failures = 0;

/** Each is taken off the list while it is on its way, and comes back when no answer came. */
function reportAds() {
  const ads = AppAtomStore.get(UnreportedAdsAtom);
  if (ads.length > 0) AppAtomStore.set(UnreportedAdsAtom, []);
  return Promise.all(
    ads.map(async (ad) => {
      const { watchedAt, ...input } = ad;
      try {
        await change({
          of: `ad watched at ${watchedAt}`,
          ...operation(AdWatchedDocument, { input }),
          // It is kept with the ad, which the app may report again after a restart.
          requestId: `ad-${watchedAt}`,
          refresh: refreshCredits,
          failure: null,
        });
        failures = 0;
      } catch (error) {
        if (isFinalRefusal(error) || error instanceof SessionEndedError) return;
        failures++;
        AppAtomStore.set(UnreportedAdsAtom, (others) => [...others, ad]);
      }
    }),
  );
}

/** Tells the backend that an ad was watched, which may pay for it. What it didn't hear is told again. */
export function useAdWatched() {
  const profileId = useActiveProfileId() ?? 0;
  const unreported = useAtomValue(UnreportedAdsAtom);

  useEffect(() => void reportAds(), []);
  useEffect(() => {
    if (unreported.length === 0) return;
    const timer = setTimeout(() => void reportAds(), pauseBeforeAsking(failures - 1));
    return () => clearTimeout(timer);
  }, [unreported]);

  return {
    adWatched(ad: Omit<AdWatchedInput, 'profileId'>) {
      AppAtomStore.set(UnreportedAdsAtom, (others) => [
        ...others,
        { ...ad, profileId, watchedAt: Date.now() },
      ]);
      return reportAds();
    },
  };
}
