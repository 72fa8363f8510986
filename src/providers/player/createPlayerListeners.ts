import { LoggerService } from '#/core/logger/LoggerService';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import type { NativePlayerValues } from '#/hooks/player/NativePlayerContext';
import { audioPlayerController } from '#/hooks/player/useAudioPlayerController';
import { debounce } from '#/platform/audio';
import { getTranslation } from '#/localization/translator';
import { network } from '#/platform/network';
import { isOffline } from '#/platform/network/isOffline';
import type { PlayerListeners } from '#/services/AudioPlayerHandler/AudioPlayerService';
import { PlayerAnalytics } from '#/services/AudioPlayerHandler/PlayerAnalytics';
import type { AudioPlayerTrack } from '#/services/AudioPlayerHandler/PlayerTransformer';
import { showErrorToast } from '#/services/toast/systemToasts';
import { PlaybackStateAtom } from '#/states/Player/playbackAtoms';
import { ActivePlayableItemAtom } from '#/states/Player/playerContextAtoms';

/** A fast run of skips counts as one change. */
const trackChange = debounce((track: AudioPlayerTrack) => {
  PlayerAnalytics.processTrackChangedEvent(track);
  PlayerAnalytics.setActiveTrack(track);
}, 350);
const pause = debounce(() => PlayerAnalytics.fireTrackPausedEvent(), 1000);

function handleError(error: string | undefined) {
  if (isOffline(network.current())) return showErrorToast(getTranslation('library.errors.playAlbumOffline'));
  // The address may carry a key to the stream.
  const active = { ...AppAtomStore.get(ActivePlayableItemAtom), url: undefined };
  LoggerService.warn('Active Track play error:', { error, active });
  showErrorToast(getTranslation('player.cannotPlay'));
}

/** Follows the queue player: the app shows what plays, and counts what was listened to. */
export const createPlayerListeners = ({
  playbackState,
  playbackProgress,
}: NativePlayerValues): PlayerListeners => ({
  playbackState(report) {
    if (report.state === 'error') handleError(report.error);
    if (report.state === 'paused') pause.call();
    if (report.state === 'ended') PlayerAnalytics.processQueueEndedEvent();
    playbackState.set(report);
    AppAtomStore.set(PlaybackStateAtom, report);
  },
  progressUpdated(progress) {
    playbackProgress.set(progress);
    // Until the change has settled, the track that is counted is the one before.
    if (!trackChange.isPending()) PlayerAnalytics.processProgressEvent(progress);
  },
  activeTrackChanged({ track, index }) {
    if (!track) return;
    trackChange.call(track);
    audioPlayerController.changeActivePlayableItem(track, index);
  },
  remoteJumpForward: () => PlayerAnalytics.fireTrackSeekedEvent(),
  remoteJumpBackward: () => PlayerAnalytics.fireTrackSeekedEvent(),
  remoteSeek: () => PlayerAnalytics.fireTrackSeekedEvent(),
  systemSeek: () => PlayerAnalytics.fireTrackSeekedEvent(),
  remoteNext: () => PlayerAnalytics.fireNextButtonClickedEvent(),
  remotePrevious: () => PlayerAnalytics.firePreviousButtonClickedEvent(),
});

/** The time listened so far belongs to nobody any more. */
export function forgetListening() {
  trackChange.cancel();
  pause.cancel();
  PlayerAnalytics.forget();
}
