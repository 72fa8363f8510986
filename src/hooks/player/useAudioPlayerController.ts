import { LoggerService } from '#/core/logger/LoggerService';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { openOverTabs } from '#/navigation/openOverTabs';
import { dispatchNativeCommand } from '#/platform/nativeCommand';
import { AudioPlayerService } from '#/services/AudioPlayerHandler/AudioPlayerService';
import { PlayerAnalytics } from '#/services/AudioPlayerHandler/PlayerAnalytics';
import type { AudioPlayerTrack } from '#/services/AudioPlayerHandler/PlayerTransformer';
import type { PlayMode } from '#/services/AudioPlayerHandler/startMode';
import {
  DebouncedFocusedPlayableItemAtom,
  IsDebouncingFocusedPlayableItemAtom,
  PlayableCarouselScrollRefAtom,
} from '#/states/Player/focusedItemAtoms';
import { AwaitedTrackAtom } from '#/states/Player/playbackAtoms';
import {
  AudioPlayerNextIndexesAtom,
  AudioPlayerPreviousIndexesAtom,
  PlayerContext,
} from '#/states/Player/playerContextAtoms';
import {
  isPlayableGridItem,
  type PlayableItem,
  type PlayerPlaylistGrid,
  type PlaylistItem,
} from '#/states/Player/playlistItems';
import { PlayerUtils } from '#/states/Player/PlayerUtils';
import type { GridItem } from '#/transformers/item/types';
import { clamp } from '#/utils/clamp';
import { resolveCuratedPlaylists } from './resolveCuratedPlaylists';

const RESTARTS_AFTER_SECONDS = 2;

interface SetPlaylist {
  playlist: PlaylistItem[];
  mode?: PlayMode;
  gridId?: number;
  /** Counts tracks, with the walls spread out. */
  activePlayableIdx?: number;
  /** Reloads the tracks of music services before they play. */
  overrideRelease?: boolean;
}

async function readAgain(playlist: PlaylistItem[]) {
  try {
    return await resolveCuratedPlaylists(playlist);
  } catch (error) {
    LoggerService.warn('[AudioPlayerController] Failed to resolve curated playlists', { error });
    return playlist;
  }
}

async function setPlaylist({
  playlist: asked,
  mode,
  gridId,
  activePlayableIdx = 0,
  overrideRelease = false,
}: SetPlaylist) {
  const playables = PlayerUtils.flatPlaylist(asked);
  const index = clamp(activePlayableIdx, 0, Math.max(0, playables.length - 1));
  const track = playables[index];
  const { player } = AudioPlayerService.playlist;
  // What the player holds stops or goes on before anything is read.
  if (mode === 'toggle-or-play' && track) {
    if (track.hash === player.activeTrack()?.hash) {
      await AudioPlayerService.playOrPause();
      if (!player.isWanted()) return;
    } else if (track.hash === AppAtomStore.get(AwaitedTrackAtom)?.hash) {
      AudioPlayerService.cancelWish();
      return;
    }
  }

  const isStillWanted = AudioPlayerService.beginWish(track);
  const playlist = overrideRelease ? await readAgain(asked) : asked;
  if (!isStillWanted()) return;
  AppAtomStore.set(PlayerContext, {
    ...(gridId !== undefined && { gridId }),
    playlist,
    activePlayableIdx: index,
  });
  await AudioPlayerService.playPlaylist({ mode, playlist, activePlayableIdx: index });
}

async function setGridAsPlaylist({
  grid,
  gridItem,
  mode,
}: {
  grid: PlayerPlaylistGrid;
  gridItem: Pick<GridItem, 'itemReleaseId'>;
  mode?: PlayMode;
}) {
  const index = PlayerUtils.flatPlaylist([grid]).findIndex(
    ({ itemReleaseId }) => itemReleaseId === gridItem.itemReleaseId,
  );
  if (index >= 0) await setPlaylist({ mode, playlist: [grid], activePlayableIdx: index });
}

async function setFocusedPlayableIdx({
  activePlayableIdx,
  mode = 'keep-previous-state',
}: {
  activePlayableIdx: number;
  mode?: PlayMode;
}) {
  const context = AppAtomStore.get(PlayerContext);
  if (!context) return;
  if (context.activePlayableIdx === activePlayableIdx) return AudioPlayerService.playOrPause();
  AppAtomStore.set(PlayerContext, { ...context, activePlayableIdx });
  await AudioPlayerService.playPlaylist({ mode, activePlayableIdx, playlist: context.playlist });
}

async function changeActivePlaylistItem({
  playlistItem,
  mode = 'keep-previous-state',
}: {
  playlistItem: PlaylistItem;
  mode?: PlayMode;
}) {
  const context = AppAtomStore.get(PlayerContext);
  const index = context && PlayerUtils.findPlaylistItemIndex(context.playlist, playlistItem);
  if (!context || index === null) return;
  const playlist = context.playlist.map((entry, at) => (at === index ? playlistItem : entry));
  void setPlaylist({ mode, playlist, activePlayableIdx: context.activePlayableIdx });
}

const isTrack = (track: AudioPlayerTrack) => (playable: PlayableItem) =>
  playable.itemReleaseId === track.itemReleaseId &&
  (!track.gridId || (isPlayableGridItem(playable) && playable.gridId === track.gridId));

/** Another track of the queue is active: what the app shows follows. */
function changeActivePlayableItem(track?: AudioPlayerTrack, index = -1) {
  const context = AppAtomStore.get(PlayerContext);
  if (!track || !context) return;
  const playables = PlayerUtils.flatPlaylist(context.playlist);
  const matches = isTrack(track);
  const isThere = playables[index] !== undefined && matches(playables[index]);
  const activePlayableIdx = isThere ? index : playables.findIndex(matches);
  if (activePlayableIdx < 0) return;

  if (activePlayableIdx !== context.activePlayableIdx) {
    AppAtomStore.set(PlayerContext, { ...context, activePlayableIdx });
  }
  const playlistIdx = PlayerUtils.getPlaylistIndexFromPlayableIndex(context.playlist, activePlayableIdx);
  if (playlistIdx === null) return;
  dispatchNativeCommand(() =>
    AppAtomStore.get(PlayableCarouselScrollRefAtom)?.scrollToIndex({ index: playlistIdx, animated: true }),
  );
}

interface Move {
  /** Called with the new entry when the move leaves the present one. */
  onPlaylistItemChange?: (playlistIdx: number) => void;
}

async function goTo(
  atom: typeof AudioPlayerNextIndexesAtom | typeof AudioPlayerPreviousIndexesAtom,
  { onPlaylistItemChange }: Move,
) {
  const indexes = AppAtomStore.get(atom);
  if (!indexes || indexes.playlistIdx === null) return;
  const { activePlaylistIdx, playlistIdx, playableIdx } = indexes;
  if (playlistIdx !== activePlaylistIdx) onPlaylistItemChange?.(playlistIdx);
  await setFocusedPlayableIdx({ activePlayableIdx: playableIdx });
}

const goToNextPlayable = (move: Move = {}) => goTo(AudioPlayerNextIndexesAtom, move);

/** A track that has run for a while starts over instead. */
async function goToPrevPlayable(move: Move = {}) {
  if (!AppAtomStore.get(AudioPlayerPreviousIndexesAtom)) return;
  const { position } = await AudioPlayerService.playingProgress();
  if (position <= RESTARTS_AFTER_SECONDS) return goTo(AudioPlayerPreviousIndexesAtom, move);
  void AudioPlayerService.seekTo(0);
  PlayerAnalytics.fireTrackSeekedEvent();
}

export const audioPlayerController = {
  setPlaylist,
  setGridAsPlaylist,
  setFocusedPlayableIdx,
  changeActivePlaylistItem,
  changeActivePlayableItem,
  goToNextPlayable,
  goToPrevPlayable,
  navigateToPlayer: () => openOverTabs('CurrentContextPlayer'),
  pause: () => AudioPlayerService.pause(),
  setDebouncingActivePlayerItem: (isDebouncing: boolean) =>
    AppAtomStore.set(IsDebouncingFocusedPlayableItemAtom, isDebouncing),
  setDebouncedActivePlayerItem: (item: PlayableItem | null) =>
    AppAtomStore.set(DebouncedFocusedPlayableItemAtom, item),
};

/** How features start and control the queue: what the app shows changes first, then the sound follows. */
export const useAudioPlayerController = () => audioPlayerController;

const playerNavigation = {
  goToPlayer: ({ itemId, itemReleaseId }: { itemId: number; itemReleaseId: number }) =>
    openOverTabs('ItemInitialisedContextPlayer', { itemId, itemReleaseId }),
};

export const useNavigateToPlayer = () => playerNavigation;
