import { StreamingProvider } from '#/api/oblune/graphql/generated';
import type { PlayableItem, PlaylistItem } from '#/states/Player/playlistItems';
import { PlayerUtils } from '#/states/Player/PlayerUtils';
import { isTrackItem } from '#/transformers/item/itemTypes';
import { getItems } from './getItems';

const CURATED_PROVIDERS: StreamingProvider[] = [StreamingProvider.SPOTIFY];

const isCurated = (playable: PlayableItem) => CURATED_PROVIDERS.includes(playable.provider);

/** Reloads tracks that came from a music service: their own addresses expire after a while. */
export async function resolveCuratedPlaylists(playlist: PlaylistItem[]): Promise<PlaylistItem[]> {
  const ids = PlayerUtils.flatPlaylist(playlist)
    .filter(isCurated)
    .map(({ itemId }) => itemId);
  if (ids.length === 0) return playlist;

  const tracks = (await getItems([...new Set(ids)])).filter(isTrackItem);
  const fresh = new Map(tracks.map((track) => [track.itemId, track]));
  if (fresh.size === 0) return playlist;

  return PlayerUtils.mapPlayables(playlist, (playable) => {
    const track = isCurated(playable) && fresh.get(playable.itemId);
    return track ? { ...playable, ...track, hash: playable.hash } : playable;
  });
}
