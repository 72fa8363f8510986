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
import { LoggerService } from '#/core/logger/LoggerService';
import { changeAtOnce, patchQueries, type CachePatch } from '#/core/query/changeAtOnce';
import { InvalidateQueryKeys, operationKey } from '#/core/query/queryKeys';
import { registerReset } from '#/core/resets/sessionResets';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { MusicFeedPostRepostActionSheetMethodsAtom } from '#/states/Feed/feedAtoms';
import { ActiveProfileIdAtom } from '#/states/User/userAtoms';
import { updateInfinitePages, updateInfinitePagesKey } from '#/transformers/feed/feedPostPages';
import { getFeedPostChanges } from '#/transformers/feed/feedPostQueries';
import { closePoll, setLiked, takeBackVote, vote } from '#/transformers/feed/feedPostUpdates';
import type { MusicFeedPost, MusicFeedPostReply, ProfileFeedPostReply } from '#/transformers/feed/types';
import { DEFAULT_TAKE_LIST } from '#/transformers/paging/paging';

// Plain functions, because a hook for each action would slow down every row of every list.

/** The heart or the bar visibly goes back, which says enough. */
const goBackQuietly = (error: unknown) => LoggerService.warn('[Feed] A reaction was refused', { error });

interface Like {
  /** What is liked. */
  of: string;
  isLiked: boolean;
  show(isLiked: boolean): CachePatch[];
  send(): Promise<unknown>;
}

/** While taps are under way: how many, and what the backend has last confirmed. */
const likesUnderWay = new Map<string, { taps: number; isLiked: boolean }>();
registerReset('queries', () => likesUnderWay.clear());

/** Of several quick taps, the last one decides what is shown, also when an earlier one is refused. */
async function changeLike({ of, isLiked, show, send }: Like) {
  const state = likesUnderWay.get(of) ?? { taps: 0, isLiked: !isLiked };
  likesUnderWay.set(of, state);
  state.taps++;
  try {
    await changeAtOnce({ of, show: show(isLiked), takeBack: [], send });
    state.isLiked = isLiked;
  } catch (error) {
    if (state.taps === 1 && likesUnderWay.get(of) === state) patchQueries(show(state.isLiked));
    goBackQuietly(error);
  }
  state.taps--;
  if (state.taps === 0 && likesUnderWay.get(of) === state) likesUnderWay.delete(of);
}

export function toggleFeedPostLike({ feedPostId, isLiked }: Pick<MusicFeedPost, 'feedPostId' | 'isLiked'>) {
  const profileId = AppAtomStore.get(ActiveProfileIdAtom);
  if (profileId === undefined) return;
  const document = isLiked ? UnlikeFeedPostDocument : LikeFeedPostDocument;
  void changeLike({
    of: `likes of post ${feedPostId}`,
    isLiked: !isLiked,
    show: (isNow) => getFeedPostChanges(feedPostId, setLiked(isNow)),
    send: obluneFetch<unknown>(document, { input: { profileId, feedPostId } }),
  });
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
  void changeLike({
    of: `likes of reply ${feedPostReplyId}`,
    isLiked: !isLiked,
    show: (isNow) => replyChanges(reply, isNow),
    send: obluneFetch<unknown>(document, { input: { profileId, feedPostId, feedPostReplyId } }),
  });
}

export function voteSongPoll(feedPostId: number, votedOptionId: number) {
  const profileId = AppAtomStore.get(ActiveProfileIdAtom);
  if (profileId === undefined) return;
  changeAtOnce({
    of: `poll of post ${feedPostId}`,
    show: getFeedPostChanges(feedPostId, vote(votedOptionId)),
    takeBack: getFeedPostChanges(feedPostId, takeBackVote(votedOptionId)),
    send: obluneFetch<unknown>(VoteFeedPostPollDocument, { input: { feedPostId, profileId, votedOptionId } }),
  }).catch(goBackQuietly);
}

export const openRepostSheet = (post: MusicFeedPost) =>
  AppAtomStore.get(MusicFeedPostRepostActionSheetMethodsAtom).open(post);

/** The phone's clock says that a poll is over before the backend does. */
export const closeSongPoll = (feedPostId: number) => patchQueries(getFeedPostChanges(feedPostId, closePoll));
