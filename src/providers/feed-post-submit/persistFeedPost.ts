import type { InfiniteData } from '@tanstack/react-query';

import {
  CreateFeedPostDocument,
  FeedPostMainType,
  PollVoteStatus,
  SongPollVoteStatus,
} from '#/api/oblune/graphql/generated';
import { AppEventEmitter, Events } from '#/core/events/AppEventEmitter';
import { queryClient } from '#/core/query/queryClient';
import { GetRecommendedFeedPostsKey, operationKey } from '#/core/query/queryKeys';
import { patchQueries } from '#/core/query/showChange';
import { assertSession } from '#/core/session/currentSession';
import { change, operation } from '#/services/changes/change';
import { wasSent } from '#/services/changes/kept';
import { repeatsChanges } from '#/services/changes/repeatsChanges';
import { refreshFeedPostLists } from '#/services/feed/feedPostActions';
import { removeFromMusicFeedPostPages, updateInfinitePagesKey } from '#/transformers/feed/feedPostPages';
import { transformMusicFeedPost } from '#/transformers/feed/transformMusicFeedPost';
import type { MusicFeedPost, MusicFeedSong, SongPoll } from '#/transformers/feed/types';
import { formatHandle } from '#/transformers/formatting/names';
import { formatNumber } from '#/transformers/formatting/numbers';
import { extractMentionsFromText } from '#/transformers/mention/mentionMarkup';
import type { PendingPost } from './createFeedPostQueue';

const TIME_LIMIT_MS = 30_000;

type ForYou = InfiniteData<MusicFeedPost[], unknown>;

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
function describePlaceholder({ request, author, videoUrl }: PendingPost): MusicFeedPost {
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

const showFirst = (post: MusicFeedPost) => (data: ForYou) => {
  const { pages, pageParams } = removeFromMusicFeedPostPages(data, post.feedPostId);
  const [first = [], ...others] = pages;
  return { pages: [[post, ...first], ...others], pageParams: pageParams.length > 0 ? pageParams : [0] };
};

/** The backend has no still picture of a new video yet; the one that the phone made stays. */
const withPosters = (saved: MusicFeedPost, { videos }: MusicFeedPost): MusicFeedPost => ({
  ...saved,
  videos: saved.videos.map((video, place) => ({
    ...video,
    posterUrl: video.posterUrl ?? videos[place]?.posterUrl ?? null,
  })),
});

const replace = (placeholder: MusicFeedPost) => (saved: MusicFeedPost) => (data: ForYou) => {
  // A refresh may have brought the saved post already.
  const others = removeFromMusicFeedPostPages(data, saved.feedPostId);
  const next = updateInfinitePagesKey(others, placeholder.feedPostId, () => saved, 'feedPostId');
  return next === others ? undefined : next;
};

/**
 * Shows the post at the top of "For You" while it is being saved. When that fails, the post is taken out again. One that
 * goes by itself only shows once it is known to stand.
 */
export async function persistFeedPost(post: PendingPost, renew: (post: PendingPost) => void) {
  const { id, author, videoUrl, isRestored, isLate } = post;
  const { pollSongs, ...fields } = post.request.input;
  const input = {
    ...fields,
    ...(pollSongs?.length && { pollSongs }),
    ...(videoUrl && { videos: [videoUrl] }),
    text: fields.text.trim(),
    profileId: author.id,
  };
  const placeholder = describePlaceholder({ ...post, request: { ...post.request, input } });
  const creation = operation(CreateFeedPostDocument, { input }, { timeout: TIME_LIMIT_MS });
  const waiting = { kind: 'post', id } as const;
  /** Only then may an answer without a post mean that it has been deleted since. */
  const isRepeat = repeatsChanges() && wasSent(waiting);
  const saving = change({
    of: `new post ${id}`,
    ...creation,
    async send(request) {
      const answer = await creation.send({ ...request, requestId: post.id });
      if (answer.createFeedPost.post || !isRepeat || isRestored) return answer;
      // It is asked for once more.
      assertSession(request.session!);
      renew(post);
      return creation.send({ ...request, requestId: post.id });
    },
    show: isRestored ? [] : [{ key: GetRecommendedFeedPostsKey, update: showFirst(placeholder) }],
    waiting,
    refresh() {
      refreshFeedPostLists();
      for (const name of ['GetPublicProfilePage', 'GetItemTrackPage']) {
        void queryClient.invalidateQueries({ queryKey: operationKey(name) });
      }
    },
    failure: null,
  });
  if (!isRestored)
    AppEventEmitter.emit(Events.MUSIC_FEED_POST_CREATED, { musicFeedPost: placeholder, isLate });
  const { post: saved } = (await saving).createFeedPost;
  const remove = (data: ForYou) => removeFromMusicFeedPostPages(data, placeholder.feedPostId);
  const published = saved ? withPosters(transformMusicFeedPost({ post: saved }), placeholder) : placeholder;
  const put = isRestored ? showFirst : replace(placeholder);
  const update = saved || !isRepeat ? put(published) : remove;
  patchQueries([{ key: GetRecommendedFeedPostsKey, update }]);
}
