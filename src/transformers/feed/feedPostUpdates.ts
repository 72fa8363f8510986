import { PollVoteStatus, SongPollVoteStatus } from '#/api/oblune/graphql/generated';
import { formatNumber } from '#/transformers/formatting/numbers';
import type { FeedPostUpdate } from './feedPostPages';
import type { MusicFeedPost, SongPoll } from './types';

/** What posts and replies share. */
type Likeable = Pick<MusicFeedPost, 'isLiked' | 'likeCount' | 'formattedLikeCount'>;

const counted = (count: number, isMore: boolean) => Math.max(0, count + (isMore ? 1 : -1));

/** Each of these returns nothing when the post is already like that, so that nothing counts twice. */
export const setLiked =
  (isLiked: boolean) =>
  <Said extends Likeable>(said: Said): Said | undefined => {
    if (said.isLiked === isLiked) return undefined;
    const likeCount = counted(said.likeCount, isLiked);
    return { ...said, isLiked, likeCount, formattedLikeCount: formatNumber(likeCount) };
  };

export const setReposted =
  (isReposted: boolean): FeedPostUpdate =>
  (post) => {
    if (Boolean(post.isReposted) === isReposted) return undefined;
    const repostCount = counted(post.repostCount, isReposted);
    return { ...post, isReposted, repostCount, formattedRepostCount: formatNumber(repostCount) };
  };

const withPoll =
  (change: (poll: SongPoll) => SongPoll | undefined): FeedPostUpdate =>
  (post) => {
    const poll = post.poll && change(post.poll);
    return poll && { ...post, poll };
  };

export const vote = (optionId: number) =>
  withPoll((poll) =>
    poll.status === PollVoteStatus.Open
      ? {
          status: PollVoteStatus.Voted,
          totalVotes: poll.totalVotes + 1,
          songs: poll.songs.map((song) =>
            song.feedSongId === optionId
              ? { ...song, status: SongPollVoteStatus.Voted, votes: song.votes + 1 }
              : song,
          ),
        }
      : undefined,
  );

export const closePoll = withPoll((poll) =>
  poll.status === PollVoteStatus.Closed ? undefined : { ...poll, status: PollVoteStatus.Closed },
);

export const setReplyCount =
  (replyCount: number): FeedPostUpdate =>
  (post) =>
    post.replyCount === replyCount
      ? undefined
      : { ...post, replyCount, formattedReplyCount: formatNumber(replyCount) };

const REACTIONS = [
  'isLiked',
  'likeCount',
  'formattedLikeCount',
  'replyCount',
  'formattedReplyCount',
  'isReposted',
  'repostCount',
  'formattedRepostCount',
  'poll',
] as const;

/** What people have made of the post, as it was read last. */
export const setReactions = (read: MusicFeedPost): FeedPostUpdate => {
  const reactions = Object.fromEntries(REACTIONS.map((name) => [name, read[name]]));
  return (post) => ({ ...post, ...reactions });
};
