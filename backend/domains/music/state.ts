import { worldState, type World } from '../../core/world';
import { COLLECTING } from '../collectables/seeds';
import { demoPerson } from '../people/state';
import { ALBUMS, TRACKS, type AlbumSeed, type TrackSeed } from './seeds';

/** A track or an album. */
export interface Release {
  id: number;
  itemReleaseId: number;
  type: 'Track' | 'Album';
  name: string;
  description: string;
  artistId: number;
  artistName: string;
  artworkUrl: string;
  explicit: boolean;
  releaseDate: string;
  price: number;
  /** In seconds; 0 for an album, whose tracks have lengths of their own. */
  duration: number;
  /** The ids of an album's tracks, or of the albums that a track is on. */
  related: number[];
  /** The loop that the audio is made of; null for an album. */
  loop: string | null;
  fault?: TrackSeed['fault'];
}

const FIRST_TRACK = 2001;
const FIRST_ALBUM = 3001;
/** An item has one release here, whose id is as far away. */
const TO_RELEASE = 50_000;

export const PREVIEW_SECONDS = 30;

/** Nobody has collected what wasn't out yet. */
function releasedDaysAgo(id: number, otherwise: number) {
  const { releasedDaysAgo: known, supporters = [] } = COLLECTING.find((release) => release.id === id) ?? {};
  return known ?? Math.max(otherwise, ...supporters.map(([, , days]) => Math.ceil(days) + 1));
}

export const releases = worldState((world: World): Map<number, Release> => {
  const random = world.random('music');
  const describe = (seed: TrackSeed | AlbumSeed, id: number) => {
    const artist = demoPerson(world, seed.artist);
    return {
      id,
      itemReleaseId: id + TO_RELEASE,
      name: seed.name,
      description: seed.about,
      artistId: artist.id,
      artistName: artist.name,
      artworkUrl: `${world.origin}/files/covers/${seed.art}.svg`,
      releaseDate: world.clock.ago({ days: releasedDaysAgo(id, random.integer(3, 900)) }),
      price: seed.price,
    };
  };

  const tracks = TRACKS.map((seed, index): Release => ({
    ...describe(seed, FIRST_TRACK + index),
    type: 'Track',
    explicit: seed.isExplicit ?? false,
    duration: seed.seconds,
    related: [],
    loop: seed.sound ?? seed.art,
    fault: seed.fault,
  }));
  const albums = ALBUMS.map((seed, index): Release => {
    const own = tracks.filter(({ name }) => seed.tracks.includes(name));
    const id = FIRST_ALBUM + index;
    own.forEach(({ related }) => related.push(id));
    return {
      ...describe(seed, id),
      type: 'Album',
      explicit: own.some(({ explicit }) => explicit),
      duration: 0,
      related: own.map((track) => track.id),
      loop: null,
    };
  });
  return new Map([...tracks, ...albums].map((release) => [release.id, release]));
});

/** What bears every word of the query in its name or its artist's, in any order. */
export function withWords<Music extends Pick<Release, 'name' | 'artistName'>>(music: Music[], query: string) {
  const words = query.toLowerCase().split(/\s+/);
  return music.filter(({ name, artistName }) => {
    const text = `${name} ${artistName}`.toLowerCase();
    return words.every((word) => text.includes(word));
  });
}

export const findReleases = (world: World, query: string) => withWords([...releases(world).values()], query);

export const audioOf = (world: World, { id }: Release) => `${world.origin}/files/audio/${id}.mp3`;
export const previewOf = (world: World, { id }: Release) => `${world.origin}/files/audio/${id}-preview.mp3`;

/** The same from a host of its own, by which the app knows a preview. */
export function streamedPreviewOf(world: World, release: Release) {
  const address = new URL(previewOf(world, release));
  address.hostname = 'previews.localhost';
  return address.href;
}
