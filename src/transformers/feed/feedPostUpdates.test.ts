import { setLiked, setReposted, vote } from './feedPostUpdates';
import type { MusicFeedPost } from './types';

const post = {
  isLiked: false,
  likeCount: 999,
  isReposted: true,
  repostCount: 0,
  poll: {
    status: 'Open',
    totalVotes: 3,
    songs: [
      { feedSongId: 1, status: 'NotVoted', votes: 2 },
      { feedSongId: 2, status: 'NotVoted', votes: 1 },
    ],
  },
} as unknown as MusicFeedPost;

test('a reaction counts once, however often it is made, and never below nothing', () => {
  const liked = setLiked(true)(post)!;
  expect(liked).toMatchObject({ isLiked: true, likeCount: 1000, formattedLikeCount: '1k' });
  expect(setLiked(true)(liked)).toBeUndefined();
  expect(setReposted(false)(post)).toMatchObject({ isReposted: false, repostCount: 0 });
});

test('a vote is counted once', () => {
  const voted = vote(1)(post)!;
  expect(voted.poll).toMatchObject({
    status: 'Voted',
    totalVotes: 4,
    songs: [
      { status: 'Voted', votes: 3 },
      { status: 'NotVoted', votes: 1 },
    ],
  });
  expect(vote(2)(voted)).toBeUndefined();
});
