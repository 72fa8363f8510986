import { markBusy } from '#/core/busy';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { CollectedContentDownloadsAtom } from '#/states/Collectables/downloadAtoms';
import { PlayingStateAtom } from '#/states/Player/playbackAtoms';
import { AudioPlayerService, type PlayerEvents } from './AudioPlayerService';

const FORWARDED: (keyof PlayerEvents)[] = [
  'remoteNext',
  'remotePrevious',
  'remoteJumpForward',
  'remoteJumpBackward',
  'remoteSeek',
  'systemSeek',
  'playbackState',
  'progressUpdated',
  'activeTrackChanged',
];

/** Connects the queue player to the app, once per run. */
export function playbackService() {
  const { player } = AudioPlayerService.playlist;
  player.on('remotePlay', player.play);
  player.on('remotePause', () => void AudioPlayerService.pause());
  player.on('remoteStop', player.stop);
  for (const event of FORWARDED) {
    player.on(event, (payload) => AudioPlayerService.notifyListeners(event, payload as never));
  }

  AppAtomStore.sub(CollectedContentDownloadsAtom, () => void AudioPlayerService.renewAddresses());

  let endBusy = () => {};
  AppAtomStore.sub(PlayingStateAtom, () => {
    endBusy();
    endBusy = AppAtomStore.get(PlayingStateAtom) ? markBusy('music') : () => {};
  });
}
