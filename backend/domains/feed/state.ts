import { worldState, type World } from '../../core/world';
import { previewOf, releases } from '../music/state';
import { demoIdOf } from '../people/seeds';
import { people, pictureUrl } from '../people/state';
import { POSTS, SONGS, type Heard, type PostSeed, type ReplySeed } from './seeds';

/** A song that a post can carry or ask about. */
export interface FeedSong {
  id: number;
  name: string;
  artistName: string;
  pictureUrl: string;
  /** The preview. */
  multimediaUrl: string;
  provider: 'APPLE_MUSIC' | 'OBLUNE' | 'SPOTIFY';
}

interface Said {
  authorId: number;
  createdAt: string;
  /** With mentions in markup. */
  text: string;
  likes: Set<number>;
  /** Likes by people who aren't listed. */
  moreLikes: number;
  deletedAt: string | null;
}

export interface Reply extends Said {
  id: number;
  postId: number;
  /** The reply that this one answers; null when it answers the post. */
  parentId: number | null;
}

interface PollOption {
  songId: number;
  voters: Set<number>;
  moreVotes: number;
}

export interface Post extends Said {
  id: number;
  type: 'POST' | 'PRODUCT_UPDATE' | 'REVIEW';
  rating: number | null;
  releaseId: number | null;
  songId: number | null;
  artistIds: number[];
  photos: string[];
  videos: { url: string; posterUrl: string | null }[];
  poll: PollOption[] | null;
  /** With a text of its own it quotes that post. */
  repostOf: number | null;
  moreReposts: number;
}

interface FeedState {
  /** The newest first. */
  posts: Post[];
  /** The newest last. */
  replies: Reply[];
  /** By id; a release that can be heard has its own. */
  songs: Map<number, FeedSong>;
  lastId: number;
}

const FIRST_SONG = 7001;
const FIRST_NEW_ID = 100_000;
const SONG_KEYS = Object.keys(SONGS);

export const songIdOf = ({ release, song }: Heard) =>
  song ? FIRST_SONG + SONG_KEYS.indexOf(song) : (release ?? null);

function seedSongs(world: World) {
  const fromServices = Object.values(SONGS).map(
    ({ name, artist, cover, sound, service }, index): FeedSong => ({
      id: FIRST_SONG + index,
      name,
      artistName: artist,
      pictureUrl: pictureUrl(world, `covers/${cover}`),
      multimediaUrl: `${world.origin}/files/tracks/${sound}.mp3`,
      provider: service,
    }),
  );
  const own = [...releases(world).values()].map((release): FeedSong => {
    const heard = release.loop ? release : releases(world).get(release.related[0]!);
    return {
      id: release.id,
      name: release.name,
      artistName: release.artistName,
      pictureUrl: release.artworkUrl,
      multimediaUrl: heard ? previewOf(world, heard) : '',
      provider: 'OBLUNE',
    };
  });
  return new Map([...fromServices, ...own].map((song) => [song.id, song]));
}

/** `=handle`, whose dot may also end the sentence. */
const MENTION = /(?<![\w=])=([\w.]*\w)/g;

/** Writes the mentions of a seed as they are stored. */
const toMarkup = (text = '') =>
  text.replace(MENTION, (words, handle: string) => {
    const id = demoIdOf(handle);
    return id ? `=[${id}:${handle}]` : words;
  });

const seedSaid = (world: World, seed: PostSeed | ReplySeed): Said => ({
  authorId: demoIdOf(seed.by),
  createdAt: world.clock.ago({ minutes: seed.minutesAgo }),
  text: toMarkup(seed.text),
  likes: new Set(seed.likedBy?.split(' ').map(demoIdOf)),
  moreLikes: seed.moreLikes ?? 0,
  deletedAt: seed.deleted ? world.clock.ago({ minutes: seed.minutesAgo / 2 }) : null,
});

const seedPost = (world: World, seed: PostSeed): Post => ({
  ...seedSaid(world, seed),
  id: seed.id,
  type: seed.type ?? 'POST',
  rating: seed.rating ?? null,
  releaseId: seed.release ?? null,
  songId: songIdOf(seed),
  artistIds: (seed.artists ?? []).map(demoIdOf),
  photos: (seed.photos ?? []).map((file) => pictureUrl(world, file)),
  videos: seed.video
    ? [
        {
          url: `${world.origin}/files/video/${seed.video}.mp4`,
          posterUrl: `${world.origin}/files/video/${seed.video}.jpg`,
        },
      ]
    : [],
  poll:
    seed.poll?.map((option) => ({
      songId: songIdOf(option)!,
      voters: new Set(option.voters.map(demoIdOf)),
      moreVotes: option.votes - option.voters.length,
    })) ?? null,
  repostOf: seed.repostOf ?? null,
  moreReposts: seed.moreReposts ?? 0,
});

const seedReplies = (
  world: World,
  postId: number,
  replies: ReplySeed[] = [],
  parentId: number | null = null,
): Reply[] =>
  replies.flatMap((seed) => [
    { ...seedSaid(world, seed), id: seed.id, postId, parentId },
    ...seedReplies(world, postId, seed.replies, seed.id),
  ]);

export const feed = worldState((world: World): FeedState => ({
  posts: POSTS.map((seed) => seedPost(world, seed)),
  replies: POSTS.flatMap(({ id, replies }) => seedReplies(world, id, replies)).toSorted((one, other) =>
    one.createdAt.localeCompare(other.createdAt),
  ),
  songs: seedSongs(world),
  lastId: FIRST_NEW_ID,
}));

const begin = (world: World) => ({
  id: ++feed(world).lastId,
  createdAt: world.clock.now().toISOString(),
  likes: new Set<number>(),
  moreLikes: 0,
  deletedAt: null,
});

type NewPost = Partial<Post> & Pick<Post, 'authorId'>;

export function addPost(world: World, post: NewPost): Post {
  const added: Post = {
    ...begin(world),
    text: '',
    type: 'POST',
    rating: null,
    releaseId: null,
    songId: null,
    artistIds: [],
    photos: [],
    videos: [],
    poll: null,
    repostOf: null,
    moreReposts: 0,
    ...post,
  };
  feed(world).posts.unshift(added);
  return added;
}

export function addReply(
  world: World,
  reply: Pick<Reply, 'authorId' | 'postId' | 'parentId' | 'text'>,
): Reply {
  const added: Reply = { ...begin(world), ...reply };
  feed(world).replies.push(added);
  return added;
}

/** Whether a post or a reply was there at the start. */
export const isSeeded = (id: number) => id <= FIRST_NEW_ID;

export const postById = (world: World, id: number) => feed(world).posts.find((post) => post.id === id);
export const replyById = (world: World, id: number) => feed(world).replies.find((reply) => reply.id === id);

/** The newest first, without what was deleted. */
export const livingPosts = (world: World) => feed(world).posts.filter(({ deletedAt }) => !deletedAt);

/** What stands on an artist's profile: their own posts, and what others say of them or of their music. */
export function isAboutArtist(world: World, post: Post, artistId: number) {
  const release = post.releaseId === null ? undefined : releases(world).get(post.releaseId);
  return post.authorId === artistId || post.artistIds.includes(artistId) || release?.artistId === artistId;
}

export function postsOfProfile(world: World, profileId: number, types?: readonly string[] | null) {
  const isArtist = people(world).byId.get(profileId)?.isArtist;
  return livingPosts(world).filter(
    (post) =>
      (isArtist ? isAboutArtist(world, post, profileId) : post.authorId === profileId) &&
      (!types?.length || types.includes(post.type)),
  );
}

export const postsOfRelease = (world: World, releaseId: number, types?: readonly string[] | null) =>
  livingPosts(world).filter(
    (post) => post.releaseId === releaseId && (!types?.length || types.includes(post.type)),
  );
