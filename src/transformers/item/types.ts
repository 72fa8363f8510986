import type { ResourceType, StreamingProvider } from '#/api/oblune/graphql/generated';

export type ItemState = 'Available' | 'Preview' | 'Unavailable';

interface BaseItem {
  /** With `itemReleaseId`, the key of a release. */
  itemId: number;
  itemReleaseId: number;
  name: string;
  description: string;
  artistName: string;
  artwork: string;
  explicit: boolean;
  releaseDate: Date;
  state: ItemState;
  /** In credits. */
  price: number | null;
}

export interface TrackItem extends BaseItem {
  resource: typeof ResourceType.Track;
  url: string;
  /** In seconds. */
  duration: number;
  provider: StreamingProvider;
  providerItemId: string | null;
  downloadable: boolean;
  hash: string;
}

export interface AlbumItem extends BaseItem {
  resource: typeof ResourceType.Album;
}

export type AnyItem = TrackItem | AlbumItem;

/** A release with the albums that it is on and the tracks that are on it. */
export type ItemIncludingRelations = AnyItem & { albums: AlbumItem[]; tracks: TrackItem[] };

/** A track on a collection wall. Its hash is its own even where the same release hangs twice. */
export interface GridItem extends TrackItem {
  gridId: number;
  position: number;
}

export interface Grid {
  gridId: number;
  vinyls: GridItem[];
  /** The whole wall's, in seconds. */
  duration: number;
  gridOwner: { id: number; handle: string };
}

export interface SupportedItem {
  amountSpent: number;
  supporterNumber: number;
  supportId: number;
  supportingSince: Date;
  /** Counts from 1; supporters who spent more have a higher one. */
  tier: number | null;
  item: AnyItem;
}

/** Thrown where an item arrives that a path has no way to handle; the message names the place. */
export class ItemErrorMissingImplementation extends Error {
  override name = 'ItemErrorMissingImplementation';
}
