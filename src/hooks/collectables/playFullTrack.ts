import { GetItemDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { audioPlayerController } from '#/hooks/player/useAudioPlayerController';
import { AudioPlayerService } from '#/services/AudioPlayerHandler/AudioPlayerService';
import { PlayerContext } from '#/states/Player/playerContextAtoms';
import { isPlayableTrackItem } from '#/states/Player/playlistItems';
import { isTrackItem } from '#/transformers/item/itemTypes';
import { transformAnyItem } from '#/transformers/item/transformItem';
import type { TrackItem } from '#/transformers/item/types';
import { wait } from '#/utils/wait';

interface Release {
  itemId: number;
  itemReleaseId: number;
}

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

/** The player's queue, if it plays this very release as a preview, and not as part of a wall. */
function findPreview({ itemId, itemReleaseId }: Release) {
  const context = AppAtomStore.get(PlayerContext);
  const active = context?.playlist[context.activePlayableIdx];
  const isIt =
    context?.playlist.every(isPlayableTrackItem) &&
    isPlayableTrackItem(active) &&
    active.itemId === itemId &&
    active.itemReleaseId === itemReleaseId &&
    isPreviewCatalogStreamUrl(active.url);
  return isIt ? context : null;
}

/** The backend may take a moment to hand out the whole track. */
async function getFreshTrackWithRetry({ itemId, itemReleaseId }: Release): Promise<TrackItem | null> {
  for (let left = TRIES; left > 0; left--) {
    const variables = { id: itemId, itemReleaseId, withRelations: false };
    const { item } = await obluneFetch(GetItemDocument, variables)();
    const track = item && transformAnyItem(item);
    if (isTrackItem(track) && !isPreviewCatalogStreamUrl(track.url)) return track;
    if (left > 1) await wait(PAUSE_MS);
  }
  return null;
}

/** Once a release has been collected, the player continues with the full track where the preview was. */
export async function playFullTrack(release: Release) {
  if (!findPreview(release)) return;
  const track = await getFreshTrackWithRetry(release);
  // The listener may have gone on meanwhile.
  const context = findPreview(release);
  if (!track || !context) return;

  const { activePlayableIdx, gridId } = context;
  const { position } = await AudioPlayerService.playingProgress();
  await audioPlayerController.setPlaylist({
    playlist: context.playlist.map((entry, index) => (index === activePlayableIdx ? track : entry)),
    activePlayableIdx,
    gridId,
    mode: 'keep-previous-state',
  });
  await AudioPlayerService.seekTo(position);
}
