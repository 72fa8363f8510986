import {
  BanProfileDocument,
  BlockProfileDocument,
  UnblockProfileDocument,
} from '#/api/oblune/graphql/generated';
import type { GraphqlDocument } from '#/api/oblune/oblune-client/ObluneClient';
import { queryClient } from '#/core/query/queryClient';
import { InvalidateQueryKeys as Keys, operationKey } from '#/core/query/queryKeys';
import { change, operation } from '#/services/changes/change';

interface Blocking {
  /** Who blocks. */
  profileId: number;
  blockedProfileId: number;
}

/** Blocked people leave every list of people and posts, and may return to some when unblocked. */
const keysOf = (profileIds: number[]) => [
  ...profileIds.flatMap((profileId) => [
    operationKey('GetPublicProfilePage', { profileId }),
    operationKey('GetPublicProfile', { profileId }),
  ]),
  [Keys.GetFriends],
  [Keys.GetFriendRequests],
  [Keys.GetProfileFriends],
  [Keys.GetMusicFeedPostsByScope],
  [Keys.GetMusicFeedPostReplies],
  ['GetStories'],
  ['GetTopProfileViewers'],
  ['GetProfileViewers'],
];

/** Whoever asks for it tells how it went. */
const changeStanding = <Variables extends object>(
  document: GraphqlDocument<unknown, Variables>,
  variables: Variables,
  profileIds: number[],
) =>
  change({
    of: `standing of ${profileIds[0]}`,
    ...operation(document, variables),
    isRepeatable: true,
    refresh: () => keysOf(profileIds).forEach((queryKey) => void queryClient.invalidateQueries({ queryKey })),
    failure: null,
  });

export const blockProfile = (input: Blocking) =>
  changeStanding(BlockProfileDocument, { input }, [input.blockedProfileId, input.profileId]);

export const unblockProfile = (input: Blocking) =>
  changeStanding(UnblockProfileDocument, { input }, [input.blockedProfileId, input.profileId]);

export const banProfile = (input: { profileId: number; reason: string }) =>
  changeStanding(BanProfileDocument, { input }, [input.profileId]);
