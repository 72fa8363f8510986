import type {
  InvestorFeedPostFragment,
  InvestorFeedPostReplyFragment,
  InvestorFeedPostSongsPollFragment,
  InvestorFeedSongFragment,
  ItemFragment,
} from '#/api/oblune/graphql/generated';
import { contentToRecord, itemToRecord } from '#/transformers/item/itemToRecord';
import { isTrackItem } from '#/transformers/item/itemTypes';
import type { AnyItem } from '#/transformers/item/types';
import { transformAnyProfileToFragment } from '#/transformers/profile/profileToFragment';
import type { FeedSong, MusicFeedPost, MusicFeedPostReply, MusicFeedSong, SongPoll } from './types';

/** The record that the backend would send, for screens that open before it has come. */
export function transformMusicFeedPostBackToFragment(post: MusicFeedPost): InvestorFeedPostFragment {
  const content = transformMusicFeedPostContentToFragment(post);
  const { repost } = post;
  if (!repost) return content;

  if (repost.isQuotedRepost) {
    return { ...content, originalPost: transformMusicFeedPostContentToFragment(repost.originalPost) };
  }
  return {
    ...content,
    text: '',
    feedPostId: repost.repostId,
    author: transformAnyProfileToFragment(repost.repostedBy ?? post.author),
    originalPost: content,
  };
}

const deletionOf = ({ isDeleted }: { isDeleted: boolean }) => (isDeleted ? new Date().toISOString() : null);

const transformMusicFeedPostContentToFragment = (post: MusicFeedPost): InvestorFeedPostFragment => ({
  __typename: 'InvestorFeedPost',
  feedPostId: post.feedPostId,
  text: post.text,
  isBlurred: post.isBlurred,
  likeCount: post.likeCount,
  isLiked: post.isLiked,
  createdAt: post.createdAt,
  replyCount: post.replyCount,
  repostCount: post.repostCount,
  isReposted: post.isReposted,
  explain: post.explain,
  postType: post.postType,
  photos: post.photos,
  author: transformAnyProfileToFragment(post.author),
  release: null,
  originalPost: null,
  item: post.item ? itemToFragment(post.item) : null,
  song: post.track ? songToFragment(post.track) : null,
  poll: post.poll ? pollToFragment(post.poll) : null,
  deletedAt: deletionOf(post),
  rating: post.rating ?? null,
  videos: (post.videos ?? []).map(({ url, posterUrl }) => ({ __typename: 'FeedPostVideo', url, posterUrl })),
  artists: post.taggedArtists.map(({ displayName, profileId }) => ({
    __typename: 'PublicProfile',
    name: displayName,
    id: profileId,
  })),
});

const itemToFragment = (item: AnyItem): ItemFragment => ({
  __typename: 'Item',
  ...itemToRecord(item),
  id: item.itemId,
  type: item.resource,
  content: isTrackItem(item) ? contentToRecord(item) : null,
});

const feedSongToRecord = ({ artistName, image, previewUrl, provider }: FeedSong) => ({
  artistName,
  pictureUrl: image,
  multimediaUrl: previewUrl,
  provider,
});

const songToFragment = (song: MusicFeedSong): InvestorFeedSongFragment => ({
  __typename: 'InvestorFeedSong',
  ...feedSongToRecord(song),
  feedSongId: song.investorFeedSongId,
  name: song.trackName,
});

const pollToFragment = ({ status, songs }: SongPoll): InvestorFeedPostSongsPollFragment => ({
  __typename: 'InvestorFeedPostSongsPoll',
  status,
  songs: songs.map((song) => ({
    __typename: 'InvestorFeedPostSongPoll',
    ...feedSongToRecord(song),
    feedSongId: song.feedSongId,
    name: song.name,
    status: song.status,
    votes: song.votes,
  })),
});

export const transformMusicFeedPostReplyBackToFragment = (
  reply: MusicFeedPostReply,
): InvestorFeedPostReplyFragment => ({
  __typename: 'InvestorFeedPostReply',
  feedPostReplyId: reply.feedPostReplyId,
  feedPostId: reply.feedPostId,
  text: reply.text,
  createdAt: reply.createdAt,
  likeCount: reply.likeCount,
  replyCount: reply.replyCount,
  isLiked: reply.isLiked,
  parentFeedPostReplyId: reply.parentFeedPostReplyId ?? null,
  deletedAt: deletionOf(reply),
  author: transformAnyProfileToFragment(reply.author),
});
