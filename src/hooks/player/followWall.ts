import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { AudioPlayerService } from '#/services/AudioPlayerHandler/AudioPlayerService';
import { PlayerContext } from '#/states/Player/playerContextAtoms';
import { PlayerUtils } from '#/states/Player/PlayerUtils';
import type { Grid } from '#/transformers/item/types';

interface PlayingTrack {
  hash: string;
  itemReleaseId: number;
  gridId?: number;
}

/** A track that plays from a wall is known by its place there, which may have changed. */
export function followWall({ gridId, vinyls }: Grid) {
  const context = AppAtomStore.get(PlayerContext);
  if (!context) return;
  const follow = <Track extends PlayingTrack>(track: Track): Track => {
    if (track.gridId !== gridId || vinyls.some(({ hash }) => hash === track.hash)) return track;
    const moved = vinyls.find(({ itemReleaseId }) => itemReleaseId === track.itemReleaseId);
    return moved ? { ...track, hash: moved.hash } : track;
  };
  if (PlayerUtils.flatPlaylist(context.playlist).every((track) => follow(track) === track)) return;
  AppAtomStore.set(PlayerContext, {
    ...context,
    playlist: PlayerUtils.mapPlayables(context.playlist, follow),
  });
  AudioPlayerService.playlist.mapTracks(follow);
}
