import { AdWatchedDocument } from '#/api/oblune/graphql/generated';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { change, operation } from '#/services/changes/change';
import { keep, type Kept } from '#/services/changes/kept';
import { refreshCredits } from '#/services/currency/refreshCredits';
import { UserIdAtom } from '#/states/User/userAtoms';

/** Nobody misses it later. */
const LASTS_MS = 24 * 3_600_000;

/** Tells the backend that an ad was watched, which may pay for it: in the next session of its owner if they have left. */
export function reportWatchedAd(
  { watchedAt, ...input }: Kept<'watched-ad'>['body'],
  owner = AppAtomStore.get(UserIdAtom),
) {
  const body = { ...input, watchedAt };
  const ad = { kind: 'watched-ad', id: String(watchedAt), body, until: watchedAt + LASTS_MS } as const;
  if (owner !== AppAtomStore.get(UserIdAtom)) return void keep(ad, owner);
  void change({
    of: `ad watched at ${watchedAt}`,
    ...operation(AdWatchedDocument, { input }),
    keep: ad,
    refresh: refreshCredits,
    failure: null,
  });
}
