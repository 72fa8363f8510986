import type { AnyItem, TrackItem } from './types';

/** What the backend's records of items and of a wall's tracks have in common. */
export const itemToRecord = (item: AnyItem) => ({
  itemReleaseId: item.itemReleaseId,
  name: item.name,
  description: item.description,
  artistName: item.artistName,
  artworkUrl: item.artwork,
  explicit: item.explicit,
  // A model restored from storage holds the date as a string.
  releaseDate: new Date(item.releaseDate).toISOString(),
  price: item.price,
});

export const contentToRecord = ({ url, provider, providerItemId, duration }: TrackItem) => ({
  __typename: 'ItemContent' as const,
  url,
  provider,
  providerItemId,
  duration,
});
