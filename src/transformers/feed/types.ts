import type {
  FeedPostMainType,
  InvestorFeedPostInput,
  PollVoteStatus,
  SongPollVoteStatus,
  StreamingProvider,
} from '#/api/oblune/graphql/generated';
import type { AnyItem } from '#/transformers/item/types';
import type { Mention } from '#/transformers/mention/mentionMarkup';
import type { AnyProfile } from '#/transformers/profile/types';

/** What a song is to a post, whether it goes with it or can be voted for. */
export interface FeedSong {
  artistName: string;
  image: string;
  previewUrl: string;
  provider: StreamingProvider;
}

export interface MusicFeedSong extends FeedSong {
  investorFeedSongId: number;
  trackName: string;
}

export interface SongPollSong extends FeedSong {
  feedSongId: number;
  name: string;
  status: SongPollVoteStatus;
  votes: number;
}

export interface SongPoll {
  songs: SongPollSong[];
  status: PollVoteStatus;
  totalVotes: number;
}

export interface FeedPostVideo {
  url: string;
  posterUrl: string | null;
}

/** A post that says something about another one. */
interface QuotedRepost {
  isQuotedRepost: true;
  repostId: number;
  originalPost: MusicFeedPost;
}

/** Another one's post, passed on as it is: the model shows that post. */
interface PlainRepost {
  isQuotedRepost: false;
  repostId: number;
  repostedBy?: AnyProfile;
}

/** An artist whom a post can be about. */
export interface TaggableArtist {
  id: number;
  name: string;
  picture: string | null;
  avatarColourMix: number;
}

/** A post as its form hands it over. */
export interface FeedPostRequest {
  /** The draft of the form that has filled it in: what isn't published goes back there. */
  form: string;
  /** What the form has filled in; the profile is the one that is active when the post is submitted. */
  input: Omit<InvestorFeedPostInput, 'profileId' | 'videos'>;
  artist?: TaggableArtist;
  track?: MusicFeedSong;
  pollTracks?: MusicFeedSong[];
  /** A local file, and its still picture. */
  video?: { uri: string; posterUrl: string | null };
}

export interface MusicFeedPost {
  feedPostId: number;
  /** With mentions in markup. */
  text: string;
  mentions: Mention[];
  author: AnyProfile;
  track?: MusicFeedSong;
  item?: AnyItem;
  photos: string[];
  videos: FeedPostVideo[];
  poll?: SongPoll;
  likeCount: number;
  replyCount: number;
  repostCount: number;
  formattedLikeCount: string;
  formattedReplyCount: string;
  formattedRepostCount: string;
  isLiked: boolean;
  isBlurred: boolean;
  isReposted: boolean;
  isDeleted: boolean;
  createdAt: string;
  /** How the post was ranked: scores and weights by name. */
  explain: Record<string, any> | null;
  rating: number | null;
  postType: FeedPostMainType;
  taggedArtists: { displayName: string; profileId: number }[];
  hasSentFriendRequest: boolean;
  repost?: QuotedRepost | PlainRepost;
  listKey: string;
}

export interface MusicFeedPostReply {
  feedPostReplyId: number;
  text: string;
  mentions: Mention[];
  author: AnyProfile;
  createdAt: string;
  likeCount: number;
  replyCount: number;
  formattedLikeCount: string;
  formattedReplyCount: string;
  isLiked: boolean;
  feedPostId: number;
  /** The reply that this one answers; without it, it answers the post. */
  parentFeedPostReplyId?: number;
  isDeleted: boolean;
}

export interface ProfileFeedPostReply {
  listKey: string;
  post: MusicFeedPost;
  reply: MusicFeedPostReply;
}

declare module '#/core/events/AppEventEmitter' {
  interface EventPayloads {
    'music-feed-post.created': { musicFeedPost: MusicFeedPost; isLate?: boolean };
  }
}
