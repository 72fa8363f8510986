import type { InfiniteData } from '@tanstack/react-query';

import {
  GetMusicFeedPostDocument,
  LikeFeedPostDocument,
  LikeFeedPostReplyDocument,
  UnlikeFeedPostDocument,
  UnlikeFeedPostReplyDocument,
  VoteFeedPostPollDocument,
  type GetMusicFeedPostQuery,
  type GetMusicFeedPostReplyQuery,
} from '#/api/oblune/graphql/generated';
import { isFinalRefusal } from '#/api/oblune/oblune-client/errors';
import type { GraphqlDocument } from '#/api/oblune/oblune-client/ObluneClient';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { queryClient } from '#/core/query/queryClient';
import { GetRecommendedFeedPostsKey, InvalidateQueryKeys, operationKey } from '#/core/query/queryKeys';
import { patchQueries, readConfirmed, type CachePatch } from '#/core/query/showChange';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { getTranslation } from '#/localization/translator';
import { change, operation, type Change } from '#/services/changes/change';
import { showErrorToast } from '#/services/toast/systemToasts';
import { MusicFeedPostRepostActionSheetMethodsAtom } from '#/states/Feed/feedAtoms';
import { ActiveProfileIdAtom } from '#/states/User/userAtoms';
import { updateInfinitePages, updateInfinitePagesKey } from '#/transformers/feed/feedPostPages';
import {
  FEED_POST_LIST_KEYS,
  getFeedPostChanges,
  getListedPostChanges,
  getListedRemovals,
} from '#/transformers/feed/feedPostQueries';
import { closePoll, setLiked, setReactions, vote } from '#/transformers/feed/feedPostUpdates';
import { transformMusicFeedPost } from '#/transformers/feed/transformMusicFeedPost';
import type { MusicFeedPost, MusicFeedPostReply, ProfileFeedPostReply } from '#/transformers/feed/types';
import { DEFAULT_TAKE_LIST } from '#/transformers/paging/paging';
import { growingPause } from '#/utils/growingPause';

const MOST_TRIES = 6;

// Plain functions, because a hook for each action would slow down every row of every list.

/** The heart or the bar visibly goes back when it fails, which says enough, unless what it is about has gone. */
function react<Input extends { profileId: number }>(
  document: GraphqlDocument<unknown, { input: Input }>,
  said: Omit<Input, 'profileId'>,
  what: Pick<Change<unknown>, 'of' | 'show'>,
  readAgain: () => unknown,
) {
  const profileId = AppAtomStore.get(ActiveProfileIdAtom);
  if (profileId === undefined) return;
  const input = { ...said, profileId } as Input;
  void change({
    ...what,
    ...operation(document, { input }),
    isRepeatable: true,
    refresh: (isUncertain) => isUncertain && readAgain(),
    failure: null,
  }).catch((error) => isFinalRefusal(error) && readAgain());
}

async function checkFeedPost(feedPostId: number) {
  const post = await recountFeedPost(feedPostId);
  if (post?.isDeleted) showErrorToast(getTranslation('musicFeedPost.postDeleted'));
}

export const toggleFeedPostLike = ({ feedPostId, isLiked }: Pick<MusicFeedPost, 'feedPostId' | 'isLiked'>) =>
  react(
    isLiked ? UnlikeFeedPostDocument : LikeFeedPostDocument,
    { feedPostId },
    { of: `likes of post ${feedPostId}`, show: getFeedPostChanges(feedPostId, setLiked(!isLiked)) },
    () => checkFeedPost(feedPostId),
  );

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
  const { feedPostId, feedPostReplyId, isLiked } = reply;
  react(
    isLiked ? UnlikeFeedPostReplyDocument : LikeFeedPostReplyDocument,
    { feedPostId, feedPostReplyId },
    { of: `likes of reply ${feedPostReplyId}`, show: replyChanges(reply, !isLiked) },
    () => refreshReplies(reply),
  );
}

export const voteSongPoll = (feedPostId: number, votedOptionId: number) =>
  react(
    VoteFeedPostPollDocument,
    { feedPostId, votedOptionId },
    { of: `poll of post ${feedPostId}`, show: getFeedPostChanges(feedPostId, vote(votedOptionId)) },
    () => checkFeedPost(feedPostId),
  );

export const openRepostSheet = (post: MusicFeedPost) =>
  AppAtomStore.get(MusicFeedPostRepostActionSheetMethodsAtom).open(post);

/** The phone's clock says that a poll is over before the backend does. */
export const closeSongPoll = (feedPostId: number) => patchQueries(getFeedPostChanges(feedPostId, closePoll));

/** Takes a post out of all lists. */
export const removeFeedPost = (feedPostId: number) =>
  patchQueries(getListedRemovals((post) => post.feedPostId === feedPostId));

/** The lists that hold a post learn from the post itself what people have made of it by now. */
export function updateListsFromPost(feedPostId: number) {
  const confirmed = readConfirmed<GetMusicFeedPostQuery>(operationKey('GetMusicFeedPost', { feedPostId }));
  if (!confirmed) return undefined;
  const read = transformMusicFeedPost({ post: confirmed.feedPost });
  if (read.isDeleted) removeFeedPost(feedPostId);
  else patchQueries(getListedPostChanges(read.feedPostId, setReactions(read)));
  return read;
}

export async function recountFeedPost(feedPostId: number) {
  const reading = queryClient.fetchQuery({
    queryKey: operationKey('GetMusicFeedPost', { feedPostId }),
    queryFn: obluneFetch(GetMusicFeedPostDocument, { feedPostId }),
    // Where an answer has been lost, the next ones may be, too.
    retry: (failures, error) => failures < MOST_TRIES && !isFinalRefusal(error),
    retryDelay: (failures) => growingPause(failures),
  });
  const answer = await reading.catch(() => undefined);
  return answer && updateListsFromPost(feedPostId);
}

/** Reads all lists of posts again but "For You", which would bring others. */
export function refreshFeedPostLists() {
  for (const queryKey of FEED_POST_LIST_KEYS) {
    if (queryKey !== GetRecommendedFeedPostsKey) void queryClient.invalidateQueries({ queryKey });
  }
  void queryClient.invalidateQueries({ queryKey: [InvalidateQueryKeys.GetProfileFeedPostReplies] });
}

export function refreshFeedPost(feedPostId: number) {
  void recountFeedPost(feedPostId);
  refreshFeedPostLists();
}

/** Reads again what a new or a deleted reply changes: its thread, whom it answers, and how often that was answered. */
export function refreshReplies({
  feedPostId,
  parentFeedPostReplyId,
}: Pick<MusicFeedPostReply, 'feedPostId' | 'parentFeedPostReplyId'>) {
  void recountFeedPost(feedPostId);
  const keys = [
    [InvalidateQueryKeys.GetMusicFeedPostReplies, { feedPostId }],
    [InvalidateQueryKeys.GetProfileFeedPostReplies],
    ...(parentFeedPostReplyId
      ? [operationKey('GetMusicFeedPostReply', { feedPostReplyId: parentFeedPostReplyId })]
      : []),
  ];
  for (const queryKey of keys) void queryClient.invalidateQueries({ queryKey });
}
