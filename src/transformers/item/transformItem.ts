import {
  ResourceType,
  StreamingProvider,
  type GetItemQuery,
  type ItemFragment,
  type ItemStatisticsFragment,
  type SupportedItemFragment,
} from '#/api/oblune/graphql/generated';
import { formatNumber } from '#/transformers/formatting/numbers';
import { readEach } from '#/transformers/readEach';
import { getLocalMutedAudioUrl, isBackendMutedUrl, LOCAL_MUTED_AUDIO_DURATION } from './mutedAudio';
import type { AlbumItem, AnyItem, ItemIncludingRelations, SupportedItem, TrackItem } from './types';

const transformBaseItem = (item: ItemFragment) => ({
  itemId: item.id,
  itemReleaseId: item.itemReleaseId,
  name: item.name,
  description: item.description,
  artistName: item.artistName,
  artwork: item.artworkUrl,
  explicit: item.explicit,
  releaseDate: new Date(item.releaseDate),
  state: 'Available' as const,
  price: item.price ?? null,
});

function transformContent({ content }: ItemFragment) {
  const isMuted = !content || isBackendMutedUrl(content.url);
  return {
    url: isMuted ? getLocalMutedAudioUrl() : content.url,
    duration: isMuted ? LOCAL_MUTED_AUDIO_DURATION : content.duration,
    provider: content?.provider ?? StreamingProvider.OBLUNE,
    providerItemId: content?.providerItemId ?? null,
  };
}

export const transformTrackItem = (item: ItemFragment): TrackItem => ({
  ...transformBaseItem(item),
  ...transformContent(item),
  downloadable: false,
  resource: ResourceType.Track,
  hash: `${item.id}-${item.itemReleaseId}`,
});

export const transformAlbumItem = (item: ItemFragment): AlbumItem => ({
  ...transformBaseItem(item),
  resource: ResourceType.Album,
});

export const transformTrackItems = (items: ItemFragment[]) =>
  readEach(items, (item) => (item.type === ResourceType.Track ? transformTrackItem(item) : null));

export const transformAlbumItems = (items: ItemFragment[]) =>
  readEach(items, (item) => (item.type === ResourceType.Album ? transformAlbumItem(item) : null));

/** Gives nothing for a kind of item that the app doesn't know. */
export function transformAnyItem(item: ItemFragment): AnyItem | undefined {
  if (item.type === ResourceType.Album) return transformAlbumItem(item);
  if (item.type === ResourceType.Track) return transformTrackItem(item);
  return undefined;
}

export const transformAnyItems = (items: ItemFragment[]) => readEach(items, transformAnyItem);

export function transformItemIncludingRelations(record: GetItemQuery['item']): ItemIncludingRelations | null {
  const item = record && transformAnyItem(record);
  if (!item) return null;
  const { albums = [], tracks = [] } = record.relations ?? {};
  return { ...item, albums: transformAlbumItems(albums), tracks: transformTrackItems(tracks) };
}

export function transformSupportedItem(supported: SupportedItemFragment): SupportedItem | undefined {
  const item = transformAnyItem(supported.item);
  return (
    item && {
      amountSpent: supported.amountSpent,
      supporterNumber: supported.supporterNumber,
      supportId: supported.supportId,
      supportingSince: new Date(supported.supportingSince),
      tier: supported.tier ?? null,
      item,
    }
  );
}

export const transformItemStatistics = (statistics: ItemStatisticsFragment) => ({
  amountSpent: statistics.amountSpent,
  collections: statistics.collections,
  collectors: statistics.collectors,
  comments: statistics.comments,
  listeners: statistics.listeners,
  shares: statistics.shares,
  streams: statistics.streams,
  formattedAmountSpent: formatNumber(statistics.amountSpent),
  formattedCollections: formatNumber(statistics.collections),
  formattedListeners: formatNumber(statistics.listeners),
});

export type ItemStatistics = ReturnType<typeof transformItemStatistics>;
