import { optimizeImageUrl } from '#/core/optimizeImageUrl';
import type { QueueTrack } from '#/platform/audio';
import { isPlayableGridItem, type PlayableItem } from '#/states/Player/playlistItems';
import { isReadable } from '#/transformers/formatting/moments';
import type { ItemState } from '#/transformers/item/types';
import { findDownloadedTrack } from './downloadedTracks';

/** A track as the queue player holds it. */
export interface AudioPlayerTrack extends QueueTrack {
  /** Tells whether two queues are the same. */
  hash: string;
  itemId: number;
  itemReleaseId: number;
  type: 'default' | 'hls';
  state: ItemState;
  date: string;
  /** The wall that the track is played from. */
  gridId?: number;
}

const HLS_EXTENSION = '.m3u8';
/** In pixels. Android keeps the whole cover in memory, as wide as it comes. */
const COVER_WIDTH = 768;

export const PlayerTransformer = {
  HLS_EXTENSION,

  isHLS: (address: string) => address.includes(HLS_EXTENSION),

  toPlayerPlayableTrack(playable: PlayableItem): AudioPlayerTrack {
    return {
      url: playable.url,
      hash: playable.hash,
      duration: playable.duration,
      itemId: playable.itemId,
      itemReleaseId: playable.itemReleaseId,
      type: PlayerTransformer.isHLS(playable.url) ? 'hls' : 'default',
      state: playable.state,
      title: playable.name,
      artist: playable.artistName,
      get artwork() {
        return optimizeImageUrl({ uri: playable.artwork, w: COVER_WIDTH });
      },
      // The first date that a run formats is slow, and the sound doesn't need it.
      get date() {
        // A context restored from storage holds it as a string.
        return isReadable(playable.releaseDate) ? new Date(playable.releaseDate).toLocaleDateString() : '';
      },
      ...(isPlayableGridItem(playable) && { gridId: playable.gridId }),
    };
  },

  /** A downloaded file takes precedence over the stream. */
  async overrideStreamingData<Item extends PlayableItem>(item: Item): Promise<Item> {
    const url = await findDownloadedTrack(item.itemReleaseId);
    return url ? { ...item, url } : item;
  },
};
