import type {
  InvestorFeedPostBaseFragment,
  InvestorFeedPostFragment,
  InvestorFeedPostReplyFragment,
  InvestorFeedPostSongsPollFragment,
  InvestorFeedSongFragment,
  PaginatedInvestorFeedPostsFragment,
  ProfileFeedPostReplyFragment,
} from '#/api/oblune/graphql/generated';
import { formatNumber } from '#/transformers/formatting/numbers';
import { transformAnyItem } from '#/transformers/item/transformItem';
import { extractMentionsFromText } from '#/transformers/mention/mentionMarkup';
import { transformPaginatedData } from '#/transformers/paging/paging';
import { transformPublicProfile } from '#/transformers/profile/transformProfile';
import type {
  FeedSong,
  MusicFeedPost,
  MusicFeedPostReply,
  MusicFeedSong,
  ProfileFeedPostReply,
  SongPoll,
} from './types';

interface PostToTransform {
  post: InvestorFeedPostFragment;
  /** Set for lists that can bring the same post again on a later page. */
  isPostDuplicationPossible?: boolean;
}

export function transformMusicFeedPost({
  post,
  isPostDuplicationPossible = false,
}: PostToTransform): MusicFeedPost {
  const listKeyOf = (...ids: number[]) =>
    [...ids, ...(isPostDuplicationPossible ? [Date.now()] : [])].join('-');
  const { originalPost } = post;

  if (!originalPost) return { ...transformPostContent(post), listKey: listKeyOf(post.feedPostId) };

  const isQuotedRepost = post.text.trim() !== '';
  if (isQuotedRepost) {
    return {
      ...transformPostContent({ ...post, song: null, item: null, poll: null, photos: [], videos: [] }),
      repost: {
        isQuotedRepost,
        repostId: post.feedPostId,
        originalPost: transformMusicFeedPost({ post: originalPost }),
      },
      listKey: listKeyOf(post.feedPostId, post.author.id),
    };
  }
  return {
    ...transformPostContent(originalPost),
    repost: {
      isQuotedRepost,
      repostId: post.feedPostId,
      repostedBy: transformPublicProfile(post.author, true),
    },
    listKey: listKeyOf(originalPost.feedPostId, post.author.id),
  };
}

const transformPostContent = (post: InvestorFeedPostBaseFragment): Omit<MusicFeedPost, 'listKey'> => ({
  feedPostId: post.feedPostId,
  text: post.text,
  mentions: extractMentionsFromText(post.text),
  author: transformPublicProfile(post.author, true),
  track: post.song ? transformMusicFeedSong(post.song) : undefined,
  item: post.item ? transformAnyItem(post.item) : undefined,
  photos: post.photos,
  videos: (post.videos ?? []).map(({ url, posterUrl }) => ({ url, posterUrl: posterUrl ?? null })),
  poll: post.poll ? transformSongPoll(post.poll) : undefined,
  likeCount: post.likeCount,
  replyCount: post.replyCount,
  repostCount: post.repostCount ?? 0,
  formattedLikeCount: formatNumber(post.likeCount),
  formattedReplyCount: formatNumber(post.replyCount),
  formattedRepostCount: formatNumber(post.repostCount ?? 0),
  isLiked: post.isLiked,
  isBlurred: post.isBlurred ?? false,
  isReposted: post.isReposted ?? false,
  isDeleted: Boolean(post.deletedAt),
  createdAt: post.createdAt,
  explain: post.explain ?? null,
  rating: post.rating ?? null,
  postType: post.postType,
  taggedArtists: (post.artists ?? []).map(({ name, id }) => ({ displayName: name, profileId: id })),
  hasSentFriendRequest: false,
});

const transformFeedSong = (song: Omit<InvestorFeedSongFragment, '__typename'>): FeedSong => ({
  artistName: song.artistName,
  image: song.pictureUrl,
  previewUrl: song.multimediaUrl,
  provider: song.provider,
});

export const transformMusicFeedSong = (song: InvestorFeedSongFragment): MusicFeedSong => ({
  ...transformFeedSong(song),
  investorFeedSongId: song.feedSongId,
  trackName: song.name,
});

const transformSongPoll = ({ songs, status }: InvestorFeedPostSongsPollFragment): SongPoll => ({
  songs: songs.map((song) => ({
    ...transformFeedSong(song),
    feedSongId: song.feedSongId,
    name: song.name,
    status: song.status,
    votes: song.votes,
  })),
  status,
  totalVotes: songs.reduce((total, { votes }) => total + votes, 0),
});

export const transformPaginatedInvestorFeedPost = (page: PaginatedInvestorFeedPostsFragment) =>
  transformPaginatedData(page, (post) => transformMusicFeedPost({ post }));

export const transformMusicFeedPostReply = (reply: InvestorFeedPostReplyFragment): MusicFeedPostReply => ({
  feedPostReplyId: reply.feedPostReplyId,
  text: reply.text,
  mentions: extractMentionsFromText(reply.text),
  author: transformPublicProfile(reply.author, true),
  createdAt: reply.createdAt,
  likeCount: reply.likeCount,
  replyCount: reply.replyCount,
  formattedLikeCount: formatNumber(reply.likeCount),
  formattedReplyCount: formatNumber(reply.replyCount),
  isLiked: reply.isLiked,
  feedPostId: reply.feedPostId,
  parentFeedPostReplyId: reply.parentFeedPostReplyId ?? undefined,
  isDeleted: Boolean(reply.deletedAt),
});

export const transformProfileFeedPostReply = ({
  post,
  reply,
}: ProfileFeedPostReplyFragment): ProfileFeedPostReply => ({
  listKey: `${post.feedPostId}-${reply.feedPostReplyId}`,
  post: transformMusicFeedPost({ post }),
  reply: transformMusicFeedPostReply(reply),
});
