import { readSeeds } from '../../core/seeds';

/** Our own inventions. Pictures are files of the art kit without their ending. */
export interface PersonSeed {
  handle: string;
  name: string;
  isArtist?: boolean;
  bio: string;
  city: string;
  born?: number;
  /** Month and day. */
  birthday?: string;
  /** In place of a birthday: this age holds whenever the backend is started, and walks rely on it. */
  age?: number;
  gender: 'MALE' | 'FEMALE' | 'NON_BINARY';
  status?: string;
  statusMinutesAgo?: number;
  pictures: string[];
  cover?: string;
  isOnline?: boolean;
  isVerified?: boolean;
  links?: Partial<Record<'website' | 'instagram' | 'twitter' | 'tiktok' | 'snapchat', string>>;
  topArtists?: string[];
  topTracks?: number[];
  prompts?: { prompt: number; release?: number; song?: string }[];
  /** A release, how many minutes ago it was heard, and whether the play is hidden. */
  plays?: [release: number, minutesAgo: number, hidden?: 'hidden'][];
  scoreWithRavi?: number;
  /** Followers who aren't listed. */
  moreFollowers?: number;
}

interface Relations {
  friendships: {
    from: string;
    to: string;
    status: 'MUTUAL' | 'PENDING' | 'IGNORED';
    daysAgo: number;
    anonymous?: boolean;
  }[];
  follows: Record<string, string[]>;
  blocks: { by: string; blocked: string; daysAgo: number }[];
  deckOfRavi: string[];
}

interface Texts {
  promptCatalogue: { id: number; emoji: string; prompt: string }[];
  statusOptions: string[];
}

export const PEOPLE = readSeeds<PersonSeed[]>(__dirname, 'people');
export const FANS = readSeeds<{ handle: string; name: string; city: string }[]>(__dirname, 'fans');
export const RELATIONS = readSeeds<Relations>(__dirname, 'relations');
export const TEXTS = readSeeds<Texts>(__dirname, 'texts');

const FIRST_ID = 1001;
const demoHandles = [...PEOPLE, ...FANS].map(({ handle }) => handle);
const demoIds = new Map(demoHandles.map((handle, place) => [handle, FIRST_ID + place]));

/** The demo data calls people by the username that they began with, whatever they call themselves later. */
export const demoIdOf = (handle: string) => demoIds.get(handle)!;
export const demoHandleOf = (id: number) => demoHandles[id - FIRST_ID] ?? '';

/** This moderator has blocked more people than fit on a page. */
export const BLOCKED_BY_MODERATOR = { by: 'idris', count: 45 };
