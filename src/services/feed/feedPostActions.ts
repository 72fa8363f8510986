import type { InfiniteData } from '@tanstack/react-query';

import {
  LikeFeedPostDocument,
  LikeFeedPostReplyDocument,
  UnlikeFeedPostDocument,
  UnlikeFeedPostReplyDocument,
  VoteFeedPostPollDocument,
  type GetMusicFeedPostReplyQuery,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { patchQueries, type CachePatch } from '#/core/query/changeAtOnce';
import { InvalidateQueryKeys, operationKey } from '#/core/query/queryKeys';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { change } from '#/services/changes/change';
import { MusicFeedPostRepostActionSheetMethodsAtom } from '#/states/Feed/feedAtoms';
import { ActiveProfileIdAtom } from '#/states/User/userAtoms';
import { updateInfinitePages, updateInfinitePagesKey } from '#/transformers/feed/feedPostPages';
import { getFeedPostChanges } from '#/transformers/feed/feedPostQueries';
import { closePoll, setLiked, vote } from '#/transformers/feed/feedPostUpdates';
import type { MusicFeedPost, MusicFeedPostReply, ProfileFeedPostReply } from '#/transformers/feed/types';
import { DEFAULT_TAKE_LIST } from '#/transformers/paging/paging';

// Plain functions, because a hook for each action would slow down every row of every list.

/** The heart or the bar visibly goes back, which says enough. */
const failure = null;
const ignore = () => {};

export function toggleFeedPostLike({ feedPostId, isLiked }: Pick<MusicFeedPost, 'feedPostId' | 'isLiked'>) {
  const profileId = AppAtomStore.get(ActiveProfileIdAtom);
  if (profileId === undefined) return;
  const document = isLiked ? UnlikeFeedPostDocument : LikeFeedPostDocument;
  change({
    of: `likes of post ${feedPostId}`,
    input: { isLiked },
    show: getFeedPostChanges(feedPostId, setLiked(!isLiked)),
    send: (request) => obluneFetch<unknown>(document, { input: { profileId, feedPostId } }, request)(),
    failure,
  }).catch(ignore);
}

/** The same reply stands in its thread, on its own screen and on its author's profile. */
function replyChanges(
  { feedPostId, feedPostReplyId, parentFeedPostReplyId }: MusicFeedPostReply,
  isLiked: boolean,
): CachePatch[] {
  const like = (reply: MusicFeedPostReply) => setLiked(isLiked)(reply) ?? reply;
  const level = { take: DEFAULT_TAKE_LIST, feedPostId, feedPostReplyId: parentFeedPostReplyId };
  return [
    {
      key: [InvalidateQueryKeys.GetMusicFeedPostReplies, level],
      update: (data: InfiniteData<MusicFeedPostReply[]>) =>
        updateInfinitePagesKey(data, feedPostReplyId, like, 'feedPostReplyId'),
    },
    {
      key: operationKey('GetMusicFeedPostReply', { feedPostReplyId }),
      update: ({ feedPostReply }: GetMusicFeedPostReplyQuery) => {
        const changed = setLiked(isLiked)({ ...feedPostReply, formattedLikeCount: '' });
        return changed && ({ feedPostReply: changed } as GetMusicFeedPostReplyQuery);
      },
    },
    {
      key: [InvalidateQueryKeys.GetProfileFeedPostReplies],
      update: (data: InfiniteData<ProfileFeedPostReply[]>) =>
        updateInfinitePages(
          data,
          ({ reply }) => reply.feedPostReplyId === feedPostReplyId,
          (entry) => ({ ...entry, reply: like(entry.reply) }),
        ),
    },
  ];
}

export function toggleFeedPostReplyLike(reply: MusicFeedPostReply) {
  const profileId = AppAtomStore.get(ActiveProfileIdAtom);
  if (profileId === undefined) return;
  const { feedPostId, feedPostReplyId, isLiked } = reply;
  const document = isLiked ? UnlikeFeedPostReplyDocument : LikeFeedPostReplyDocument;
  const input = { profileId, feedPostId, feedPostReplyId };
  change({
    of: `likes of reply ${feedPostReplyId}`,
    input: { isLiked },
    show: replyChanges(reply, !isLiked),
    send: (request) => obluneFetch<unknown>(document, { input }, request)(),
    failure,
  }).catch(ignore);
}

export function voteSongPoll(feedPostId: number, votedOptionId: number) {
  const profileId = AppAtomStore.get(ActiveProfileIdAtom);
  if (profileId === undefined) return;
  const input = { feedPostId, profileId, votedOptionId };
  change({
    of: `poll of post ${feedPostId}`,
    input,
    show: getFeedPostChanges(feedPostId, vote(votedOptionId)),
    send: (request) => obluneFetch<unknown>(VoteFeedPostPollDocument, { input }, request)(),
    failure,
  }).catch(ignore);
}

export const openRepostSheet = (post: MusicFeedPost) =>
  AppAtomStore.get(MusicFeedPostRepostActionSheetMethodsAtom).open(post);

/** The phone's clock says that a poll is over before the backend does. */
export const closeSongPoll = (feedPostId: number) => patchQueries(getFeedPostChanges(feedPostId, closePoll));
