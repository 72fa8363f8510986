import type { FriendshipStatus } from '#/api/oblune/graphql/generated';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { userScopeAtom } from '#/core/storage/atomWithStorage';

/**
 * What has become of the people whom the user has added since the start, by profile id. "PENDING" means that the
 * request has gone out. A failed request and an ended friendship leave no entry.
 */
export const OptimisticFriendshipStatusAtom = userScopeAtom<Readonly<Record<number, FriendshipStatus>>>({});

/** Without a status the person's entry goes. */
export const setOptimisticFriendshipStatus = (profileId: number, status?: FriendshipStatus | null) =>
  AppAtomStore.set(OptimisticFriendshipStatusAtom, ({ [profileId]: _earlier, ...others }) =>
    status ? { ...others, [profileId]: status } : others,
  );
