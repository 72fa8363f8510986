import type { AnyItem, TrackItem } from './types';

/** What the backend's records of items and of a wall's tracks have in common. */
export const itemToRecord = (item: AnyItem) => ({
  itemReleaseId: item.itemReleaseId,
  name: item.name,
  description: item.description,
  artistName: item.artistName,
  artworkUrl: item.artwork,
  explicit: item.explicit,
  // A model restored from storage holds the date as a string; one that can't be read has no JSON.
  releaseDate: new Date(item.releaseDate).toJSON() ?? '',
  price: item.price,
});

export const contentToRecord = ({ url, provider, providerItemId, duration }: TrackItem) => ({
  __typename: 'ItemContent' as const,
  url,
  provider,
  providerItemId,
  duration,
});
