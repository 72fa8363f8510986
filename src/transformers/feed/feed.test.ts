import type { InvestorFeedPostFragment, InvestorFeedPostReplyFragment } from '#/api/oblune/graphql/generated';
import {
  transformMusicFeedPostBackToFragment,
  transformMusicFeedPostReplyBackToFragment,
} from './musicFeedPostToFragment';
import { transformMusicFeedPost, transformMusicFeedPostReply } from './transformMusicFeedPost';

jest.mock('expo-asset', () => ({ Asset: { fromModule: () => ({ localUri: null, uri: 'muted.mp3' }) } }));

const author = (id: number) => ({ __typename: 'PublicProfile', id, handle: `p${id}`, musicScore: 0 });
const song = {
  feedSongId: 1,
  artistName: 'A',
  multimediaUrl: 'm',
  name: 'S',
  pictureUrl: 'p',
  provider: 'SPOTIFY',
};
const poll = { status: 'Open', songs: [3, 0, 5].map((votes) => ({ ...song, status: 'NotVoted', votes })) };
const record = (more: object = {}) =>
  ({
    feedPostId: 10,
    text: 'Hear =[42:bob]',
    author: author(1),
    likeCount: 1250,
    replyCount: 0,
    isLiked: true,
    createdAt: '2026-01-01T00:00:00Z',
    photos: ['a'],
    videos: [{ url: 'v' }],
    postType: 'POST',
    song,
    poll,
    ...more,
  }) as unknown as InvestorFeedPostFragment;
const read = (post: InvestorFeedPostFragment) => transformMusicFeedPost({ post });

it('reads a plain post', () => {
  const post = read(record({ item: { type: 'Video' }, deletedAt: '2026-01-02' }));
  expect(post).toMatchObject({
    mentions: [{ profileId: 42, handle: 'bob' }],
    author: { handle: '=p1' },
    track: { investorFeedSongId: 1, trackName: 'S', previewUrl: 'm' },
    videos: [{ url: 'v', posterUrl: null }],
    poll: { totalVotes: 8 },
    formattedLikeCount: '1.3k',
    formattedRepostCount: '0',
    isDeleted: true,
    taggedArtists: [],
    listKey: '10',
  });
  expect([post.item, post.repost]).toEqual([undefined, undefined]);
});

const quoted = record({ feedPostId: 20, author: author(2), text: 'So good', originalPost: record() });
const plain = record({ feedPostId: 20, author: author(2), text: ' \n', originalPost: record() });

it('tells a repost with words from one without', () => {
  expect(read(quoted)).toMatchObject({
    feedPostId: 20,
    text: 'So good',
    photos: [],
    track: undefined,
    poll: undefined,
    repost: {
      isQuotedRepost: true,
      repostId: 20,
      originalPost: { feedPostId: 10, track: {}, listKey: '10' },
    },
    listKey: '20-2',
  });
  expect(read(plain)).toMatchObject({
    feedPostId: 10,
    author: { id: 1 },
    track: {},
    repost: { isQuotedRepost: false, repostId: 20, repostedBy: { id: 2, handle: '=p2' } },
    listKey: '10-2',
  });
});

it('gives a post that can come twice two keys', () => {
  jest.useFakeTimers({ now: 1000 });
  const again = transformMusicFeedPost({ post: quoted, isPostDuplicationPossible: true });
  expect([again.listKey, again.repost]).toEqual([
    '20-2-1000',
    expect.objectContaining({ originalPost: expect.objectContaining({ listKey: '10' }) }),
  ]);
  jest.useRealTimers();
});

it.each([
  ['a plain post', record({ deletedAt: '2026-01-02' })],
  [
    'a post with a track for sale',
    record({ item: { id: 1, itemReleaseId: 2, type: 'Track', artworkUrl: '', releaseDate: '2026-01-01' } }),
  ],
  ['a quoted repost', quoted],
  ['a plain repost', plain],
])('writes back %s', (_name, post) => {
  const model = read(post);
  expect(read(transformMusicFeedPostBackToFragment(model))).toEqual(model);
});

it('reads and writes back a reply', () => {
  const reply = {
    ...record(),
    feedPostReplyId: 5,
    parentFeedPostReplyId: null,
  } as unknown as InvestorFeedPostReplyFragment;
  const model = transformMusicFeedPostReply(reply);
  expect([model.parentFeedPostReplyId, model.author.handle]).toEqual([undefined, '=p1']);

  const written = transformMusicFeedPostReplyBackToFragment(model);
  expect(written).toMatchObject({ parentFeedPostReplyId: null, deletedAt: null });
  expect(transformMusicFeedPostReply(written)).toEqual(model);
});
