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

const withVote = (poll: SongPoll, optionId: number, isVoted: boolean): SongPoll => ({
  ...poll,
  totalVotes: counted(poll.totalVotes, isVoted),
  songs: poll.songs.map((song) =>
    song.feedSongId === optionId
      ? {
          ...song,
          status: isVoted ? SongPollVoteStatus.Voted : SongPollVoteStatus.NotVoted,
          votes: counted(song.votes, isVoted),
        }
      : song,
  ),
});

export const vote = (optionId: number) =>
  withPoll((poll) =>
    poll.status === PollVoteStatus.Open
      ? { ...withVote(poll, optionId, true), status: PollVoteStatus.Voted }
      : undefined,
  );

/** A poll that has ended meanwhile stays closed. */
export const takeBackVote = (optionId: number) =>
  withPoll((poll) => {
    const isVoted = poll.songs.some(
      ({ feedSongId, status }) => feedSongId === optionId && status === SongPollVoteStatus.Voted,
    );
    if (!isVoted) return undefined;
    const status = poll.status === PollVoteStatus.Voted ? PollVoteStatus.Open : poll.status;
    return { ...withVote(poll, optionId, false), status };
  });

export const closePoll = withPoll((poll) =>
  poll.status === PollVoteStatus.Closed ? undefined : { ...poll, status: PollVoteStatus.Closed },
);

export const countReply =
  (by: 1 | -1): FeedPostUpdate =>
  (post) => {
    const replyCount = Math.max(0, post.replyCount + by);
    return { ...post, replyCount, formattedReplyCount: formatNumber(replyCount) };
  };
