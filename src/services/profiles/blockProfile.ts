import {
  BanProfileDocument,
  BlockProfileDocument,
  BlockStatus,
  UnblockProfileDocument,
  type GetPublicProfilePageQuery,
} from '#/api/oblune/graphql/generated';
import type { GraphqlDocument } from '#/api/oblune/oblune-client/ObluneClient';
import { patchRow } from '#/core/query/patchRows';
import { queryClient } from '#/core/query/queryClient';
import { InvalidateQueryKeys as Keys, operationKey } from '#/core/query/queryKeys';
import { patchQueries, type CachePatch } from '#/core/query/showChange';
import { change, operation } from '#/services/changes/change';
import { refreshFeedPostLists } from '#/services/feed/feedPostActions';
import { patchPage } from '#/transformers/profile/profilePageUpdates';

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
  operationKey('GetMusicFeedPost'),
  [Keys.GetMusicFeedPostLikes],
  [Keys.GetMusicFeedPostReplyLikes],
  [Keys.GetMusicFeedPostReplies],
  ['GetStories'],
  ['GetTopProfileViewers'],
  ['GetProfileViewers'],
];

/** What `useUnderWay` calls a change of it. */
export const standingOf = (profileId: number) => `standing of ${profileId}`;

/** The list of blocked people isn't read again, so that whoever was unblocked by mistake stays in it. */
const markInList = (profileId: number, blockStatus: BlockStatus | null) =>
  patchRow<{ id: number; blockStatus?: BlockStatus | null }>(
    [Keys.GetBlockedProfiles],
    ({ id }) => id === profileId,
    () => ({ blockStatus }),
  );

type Standing = BlockStatus | null | undefined;

const markOnPage = (profileId: number, mark: (now: Standing) => Standing): CachePatch => ({
  key: operationKey('GetPublicProfilePage', { profileId }),
  update: (page: GetPublicProfilePageQuery) =>
    patchPage(page, ({ profile }) => ({ profile: { ...profile, blockStatus: mark(profile.blockStatus) } })),
});

/** Whoever asks for it tells how it went. */
const changeStanding = <Variables extends object>(
  document: GraphqlDocument<unknown, Variables>,
  variables: Variables,
  profileIds: number[],
  show?: CachePatch[],
) =>
  change({
    of: standingOf(profileIds[0]!),
    ...operation(document, variables),
    isRepeatable: true,
    show,
    refresh() {
      keysOf(profileIds).forEach((queryKey) => void queryClient.invalidateQueries({ queryKey }));
      refreshFeedPostLists();
    },
    failure: null,
  });

export const blockProfile = (input: Blocking) =>
  changeStanding(
    BlockProfileDocument,
    { input },
    [input.blockedProfileId, input.profileId],
    [
      markInList(input.blockedProfileId, BlockStatus.BLOCKING),
      markOnPage(input.blockedProfileId, () => BlockStatus.BLOCKING),
    ],
  );

export async function unblockProfile(input: Blocking) {
  await changeStanding(
    UnblockProfileDocument,
    { input },
    [input.blockedProfileId, input.profileId],
    [markInList(input.blockedProfileId, null)],
  );
  // Otherwise a block just before it could close the page again.
  const open = (now: Standing) => (now === BlockStatus.BLOCKING ? null : now);
  patchQueries([markOnPage(input.blockedProfileId, open)]);
}

export const banProfile = (input: { profileId: number; reason: string }) =>
  changeStanding(BanProfileDocument, { input }, [input.profileId]);
