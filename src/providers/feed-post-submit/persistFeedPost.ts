import type { InfiniteData } from '@tanstack/react-query';

import {
  CreateFeedPostDocument,
  FeedPostMainType,
  PollVoteStatus,
  SongPollVoteStatus,
  type CreateFeedPostMutation,
  type CreateFeedPostMutationVariables,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { AppEventEmitter, Events } from '#/core/events/AppEventEmitter';
import { LoggerService } from '#/core/logger/LoggerService';
import { changeAtOnce, patchQueries, type CachePatch } from '#/core/query/changeAtOnce';
import { queryClient } from '#/core/query/queryClient';
import {
  GetRecommendedFeedPostsKey,
  InvalidateQueryKeys,
  operationKey,
  OWN_PROFILE_FEED_POSTS_INFINITE_TAG,
  PUBLIC_PROFILE_FEED_POSTS_INFINITE_TAG,
} from '#/core/query/queryKeys';
import { removeFromMusicFeedPostPages, updateInfinitePagesKey } from '#/transformers/feed/feedPostPages';
import { transformMusicFeedPost } from '#/transformers/feed/transformMusicFeedPost';
import type { MusicFeedPost, MusicFeedSong, SongPoll } from '#/transformers/feed/types';
import { formatHandle } from '#/transformers/formatting/names';
import { formatNumber } from '#/transformers/formatting/numbers';
import { extractMentionsFromText } from '#/transformers/mention/mentionMarkup';
import type { AnyProfile } from '#/transformers/profile/types';
import type { UnpublishedPost } from './unpublishedPosts';

const TIME_LIMIT_MS = 30_000;

type ForYou = InfiniteData<MusicFeedPost[], unknown>;

export interface PostToSave extends UnpublishedPost {
  author: AnyProfile;
  /** Ends with the session. */
  signal: AbortSignal;
}

let lastTemporaryId = 0;

const pollOf = (tracks: MusicFeedSong[]): SongPoll => ({
  status: PollVoteStatus.Open,
  totalVotes: 0,
  songs: tracks.map(({ investorFeedSongId, trackName, artistName, image, previewUrl, provider }) => ({
    feedSongId: investorFeedSongId,
    name: trackName,
    artistName,
    image,
    previewUrl,
    provider,
    status: SongPollVoteStatus.NotVoted,
    votes: 0,
  })),
});

/** The post as the feed shows it until the backend has saved it. */
function describePlaceholder({ request, author, videoUrl }: PostToSave): MusicFeedPost {
  const { input, track, pollTracks = [], video } = request;
  const feedPostId = --lastTemporaryId;
  const createdAt = new Date().toISOString();
  const none = formatNumber(0);
  return {
    feedPostId,
    author: { ...author, handle: formatHandle(author.handle) },
    text: input.text,
    mentions: extractMentionsFromText(input.text),
    track,
    photos: input.photos ?? [],
    videos: videoUrl ? [{ url: videoUrl, posterUrl: video?.posterUrl ?? null }] : [],
    poll: pollTracks.length > 0 ? pollOf(pollTracks) : undefined,
    likeCount: 0,
    replyCount: 0,
    repostCount: 0,
    formattedLikeCount: none,
    formattedReplyCount: none,
    formattedRepostCount: none,
    isLiked: false,
    isBlurred: false,
    isReposted: false,
    isDeleted: false,
    hasSentFriendRequest: false,
    explain: null,
    createdAt,
    rating: input.postType === FeedPostMainType.REVIEW ? (input.rating ?? null) : null,
    postType: input.postType,
    taggedArtists: [],
    listKey: `${feedPostId}-${createdAt}`,
  };
}

const inForYou = (update: (data: ForYou) => ForYou): CachePatch<ForYou>[] => [
  { key: GetRecommendedFeedPostsKey, update },
];

const showFirst = (post: MusicFeedPost) =>
  inForYou(({ pages: [first = [], ...others], pageParams }) => ({
    pages: [[post, ...first], ...others],
    pageParams: pageParams.length > 0 ? pageParams : [0],
  }));

const remove = (feedPostId: number) => inForYou((data) => removeFromMusicFeedPostPages(data, feedPostId));

/** The backend has no still picture of a new video yet; the one that the phone made stays. */
const withPosters = (saved: MusicFeedPost, { videos }: MusicFeedPost): MusicFeedPost => ({
  ...saved,
  videos: saved.videos.map((video, place) => ({
    ...video,
    posterUrl: video.posterUrl ?? videos[place]?.posterUrl ?? null,
  })),
});

function replace(placeholder: MusicFeedPost, saved: MusicFeedPost) {
  const temporaryId = placeholder.feedPostId;
  let isFound = false;
  const update = (data: ForYou) =>
    updateInfinitePagesKey(
      data,
      temporaryId,
      () => {
        isFound = true;
        return withPosters(saved, placeholder);
      },
      'feedPostId',
    );
  // A refresh may have brought the saved post already.
  patchQueries([...remove(saved.feedPostId), ...inForYou(update)]);
  if (!isFound) {
    LoggerService.warn('Optimistic feed post not found during reconciliation', { tempId: temporaryId });
  }
}

function refreshLists(profileId: number, itemId?: number) {
  const keys = [
    [InvalidateQueryKeys.GetMusicFeedPosts, OWN_PROFILE_FEED_POSTS_INFINITE_TAG, { profileId }],
    [InvalidateQueryKeys.GetPublicProfileFeedPosts, PUBLIC_PROFILE_FEED_POSTS_INFINITE_TAG, { profileId }],
    operationKey('GetPublicProfilePage'),
    ...(itemId
      ? [operationKey('GetItemTrackPage', { itemId }), [InvalidateQueryKeys.GetItemPosts, { itemId }]]
      : []),
  ];
  for (const queryKey of keys) void queryClient.invalidateQueries({ queryKey });
}

/** Shows the post at the top of "For You" while it is being saved. When that fails, the post is taken out again. */
export async function persistFeedPost(post: PostToSave) {
  const { author, requestId, signal, videoUrl } = post;
  const { pollSongs, ...fields } = post.request.input;
  const input = {
    ...fields,
    ...(pollSongs?.length && { pollSongs }),
    ...(videoUrl && { videos: [videoUrl] }),
    text: fields.text.trim(),
    profileId: author.id,
  };
  const placeholder = describePlaceholder({ ...post, request: { ...post.request, input } });
  const { feedPostId } = placeholder;

  async function send() {
    if (signal.aborted) throw new Error('The session has ended');
    AppEventEmitter.emit(Events.MUSIC_FEED_POST_CREATED, { musicFeedPost: placeholder });
    const { createFeedPost } = await obluneFetch<CreateFeedPostMutation, CreateFeedPostMutationVariables>(
      CreateFeedPostDocument,
      { input },
      { timeout: TIME_LIMIT_MS, signal, requestId },
    )();
    const { post: saved } = createFeedPost;
    if (saved) replace(placeholder, transformMusicFeedPost({ post: saved }));
    else patchQueries(remove(feedPostId));
    refreshLists(author.id, saved?.release?.itemId ?? saved?.item?.id);
  }

  await changeAtOnce({
    of: `post ${feedPostId}`,
    show: showFirst(placeholder),
    takeBack: remove(feedPostId),
    send,
  });
  LoggerService.debug('Added music feed post', {
    profileId: author.id,
    postType: input.postType,
    hasPhotos: Boolean(input.photos?.length),
    hasPollSongs: Boolean(pollSongs?.length),
  });
}
