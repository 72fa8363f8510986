import { readSeeds } from '../../core/seeds';

/** A track from a music service, which nobody sells here. */
interface SongSeed {
  name: string;
  artist: string;
  cover: string;
  sound: string;
  service: 'SPOTIFY' | 'APPLE_MUSIC';
}

/** A release by its id, or a song by its key. */
export interface Heard {
  release?: number;
  song?: string;
}

interface Said {
  id: number;
  by: string;
  minutesAgo: number;
  /** `=handle` is a mention. */
  text?: string;
  /** Usernames, one after the other: many lists are long. */
  likedBy?: string;
  /** Likes by people who aren't listed. */
  moreLikes?: number;
  deleted?: boolean;
  replies?: ReplySeed[];
}

export interface ReplySeed extends Said {
  text: string;
}

export interface PostSeed extends Said, Heard {
  type?: 'REVIEW' | 'PRODUCT_UPDATE';
  rating?: number;
  artists?: string[];
  photos?: string[];
  video?: string;
  /** With a text it is a quote. */
  repostOf?: number;
  moreReposts?: number;
  /** The votes include those of people who aren't listed. */
  poll?: (Heard & { votes: number; voters: string[] })[];
}

interface Feed {
  songs: Record<string, SongSeed>;
  /** The first posts of "For You". */
  forYou: number[];
  /** The newest first. */
  posts: PostSeed[];
}

export interface StorySeed extends Heard {
  minutesAgo: number;
  seen?: boolean;
  locked?: boolean;
  service?: SongSeed['service'];
}

export const { songs: SONGS, forYou: FOR_YOU, posts: POSTS } = readSeeds<Feed>(__dirname, 'feed');

/** By viewer; everybody else sees what their friends played. */
export const STORIES = readSeeds<Record<string, { by: string; stories: StorySeed[] }[]>>(
  __dirname,
  'stories',
);
