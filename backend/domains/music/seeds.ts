import { readSeeds } from '../../core/seeds';

/** A track loops a sound, which gives it any length. */
export interface TrackSeed {
  name: string;
  artist: string;
  /** The name of the cover, and of the loop unless that has one of its own. */
  art: string;
  sound?: string;
  seconds: number;
  /** In credits; 0 is free. */
  price: number;
  about: string;
  isExplicit?: boolean;
  /** How its audio behaves, for what a player has to cope with. */
  fault?: 'missing' | 'slow';
}

export interface AlbumSeed {
  name: string;
  artist: string;
  /** The cover's name. */
  art: string;
  price: number;
  about: string;
  tracks: string[];
}

interface Seeds {
  singles: TrackSeed[];
  records: AlbumSeed[];
  /** More pieces than fit on a page, each with the cover of its record. */
  series: (Omit<AlbumSeed, 'tracks'> & { tracks: Omit<TrackSeed, 'artist' | 'art' | 'price'>[] })[];
}

const { singles, records, series } = readSeeds<Seeds>(__dirname, 'music');

export const TRACKS: TrackSeed[] = [
  ...singles,
  ...series.flatMap(({ artist, art, tracks }) =>
    tracks.map((track) => ({ ...track, artist, art, price: 5 })),
  ),
];

export const ALBUMS: AlbumSeed[] = [
  ...records,
  ...series.map((record) => ({ ...record, tracks: record.tracks.map(({ name }) => name) })),
];
