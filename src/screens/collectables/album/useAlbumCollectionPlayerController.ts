import { useAtomValue } from 'jotai';

import { useOfflineMode } from '#/hooks/app-state/useOfflineMode';
import { useAudioPlayerController } from '#/hooks/player/useAudioPlayerController';
import { useActivePlayable, useOptimisticPlaying } from '#/hooks/player/useAudioPlayerState';
import { AudioPlayerService } from '#/services/AudioPlayerHandler/AudioPlayerService';
import { FlattedPlaylistAtom } from '#/states/Player/playerContextAtoms';
import type { TrackItem } from '#/transformers/item/types';
import { ArrayUtils } from '#/utils/ArrayUtils';

const idsOf = (tracks: readonly TrackItem[]) => tracks.map(({ itemReleaseId }) => itemReleaseId);

/** Plays a list of tracks as one queue, and tells which of them plays. */
export function useAlbumCollectionPlayerController({ collection }: { collection: readonly TrackItem[] }) {
  const { setPlaylist, setFocusedPlayableIdx } = useAudioPlayerController();
  const { isOfflineMode } = useOfflineMode();
  const isPlaying = useOptimisticPlaying();
  const active = useActivePlayable();
  const queue = useAtomValue(FlattedPlaylistAtom) ?? [];
  const isQueue = ArrayUtils.isEqual(idsOf(collection), idsOf(queue));
  const activeIndex = collection.findIndex(({ itemReleaseId }) => itemReleaseId === active?.itemReleaseId);

  return {
    isOfflineMode,
    isListPlaying: isPlaying && isQueue,
    /** Null when no track of the list plays. */
    listPlayingIndex: isPlaying && activeIndex >= 0 ? activeIndex : null,
    async playOrPause({ index }: { index?: number } = {}) {
      if (!isQueue) {
        void setPlaylist({
          playlist: [...collection],
          activePlayableIdx: index ?? 0,
          mode: 'force-play',
        });
      } else if (index === undefined) await AudioPlayerService.playOrPause();
      else await setFocusedPlayableIdx({ activePlayableIdx: index, mode: 'toggle-or-play' });
    },
  };
}
