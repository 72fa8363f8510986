import { AdWatchedDocument, type AdWatchedInput } from '#/api/oblune/graphql/generated';
import { change, operation } from '#/services/changes/change';
import { refreshCredits } from '#/services/currency/refreshCredits';

interface WatchedAd extends AdWatchedInput {
  watchedAt: number;
}

/** Tells the backend that an ad was watched, which may pay for it. */
export const reportWatchedAd = ({ watchedAt, ...input }: WatchedAd) =>
  change({
    of: `ad watched at ${watchedAt}`,
    ...operation(AdWatchedDocument, { input }),
    keep: { kind: 'watched-ad', id: String(watchedAt), body: { ...input, watchedAt } },
    refresh: refreshCredits,
    failure: null,
  });
