import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { AudioPlayerService } from '#/services/AudioPlayerHandler/AudioPlayerService';
import { PlayerContext } from '#/states/Player/playerContextAtoms';
import type { PlayableItem } from '#/states/Player/playlistItems';
import { PlayerUtils } from '#/states/Player/PlayerUtils';
import { isTrackItem } from '#/transformers/item/itemTypes';
import { wait } from '#/utils/wait';
import { getItems } from './getItems';
import { audioPlayerController } from './useAudioPlayerController';

const TRIES = 5;
const PAUSE_MS = 250;

export function isPreviewCatalogStreamUrl(url: string | null | undefined) {
  if (!url) return false;
  try {
    return new URL(url).hostname.startsWith('previews.');
  } catch {
    return url.includes('previews.');
  }
}

const isPreview = ({ url }: PlayableItem) => isPreviewCatalogStreamUrl(url);

/** The backend may take a moment to hand out the whole tracks. */
async function getWholeTracks(itemIds: number[], tries: number) {
  const tracks = (await getItems(itemIds)).filter(isTrackItem).filter((track) => !isPreview(track));
  if (tracks.length === itemIds.length || tries <= 1) return tracks;
  await wait(PAUSE_MS);
  return getWholeTracks(itemIds, tries - 1);
}

/**
 * Once tracks have been collected, the player continues with the whole of them where their previews were, on a wall too.
 * Without any named, it looks for what was collected in the meantime.
 */
export async function playWholeTracks(collected?: readonly number[]) {
  const queue = PlayerUtils.flatPlaylist(AppAtomStore.get(PlayerContext)?.playlist ?? []);
  const previews = queue.filter((track) => isPreview(track) && (collected?.includes(track.itemId) ?? true));
  const itemIds = [...new Set(previews.map(({ itemId }) => itemId))];
  if (itemIds.length === 0) return;

  const tracks = await getWholeTracks(itemIds, collected ? TRIES : 1);
  const whole = new Map(tracks.map((track) => [track.itemId, track]));
  // The listener may have gone on meanwhile.
  const context = AppAtomStore.get(PlayerContext);
  if (!context || whole.size === 0) return;

  const active = PlayerUtils.flatPlaylist(context.playlist)[context.activePlayableIdx]!;
  const isActiveRenewed = isPreview(active) && whole.has(active.itemId);
  const { position } = await AudioPlayerService.playingProgress();
  const playlist = PlayerUtils.mapPlayables(context.playlist, (playable) => {
    const track = isPreview(playable) && whole.get(playable.itemId);
    if (!track) return playable;
    const { url, duration, provider, providerItemId } = track;
    return { ...playable, url, duration, provider, providerItemId };
  });
  // The track may have been downloaded meanwhile: the queue then names its file, but the preview still sounds.
  const modeOfPreview = AudioPlayerService.playlist.player.isWanted() ? 'force-play' : 'force-pause';
  const mode = isActiveRenewed ? modeOfPreview : 'keep-previous-state';
  await audioPlayerController.setPlaylist({ ...context, playlist, mode });
  if (isActiveRenewed) await AudioPlayerService.seekTo(position);
}
