import type { AdWatchedInput } from '#/api/oblune/graphql/generated';
import { atomWithStorage } from '#/core/storage/atomWithStorage';

/** Ads that were watched to the end, and that the backend hasn't heard of yet. */
export const UnreportedAdsAtom = atomWithStorage<(AdWatchedInput & { watchedAt: number })[]>(
  'unreportedAds',
  [],
);
