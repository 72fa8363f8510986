import { useEffect } from 'react';

import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { runLater } from '#/platform/audio';
import { AudioPlayerService } from '#/services/AudioPlayerHandler/AudioPlayerService';
import { PlayerContext } from '#/states/Player/playerContextAtoms';

/** Leaves the start of the app to what is seen first. */
const SET_UP_AFTER_MS = 1000;

/** Loads what played last, paused, unless the listener was quicker. */
async function restoreQueue() {
  await AudioPlayerService.initialize();
  const context = AppAtomStore.get(PlayerContext);
  if (context && !AudioPlayerService.hasQueue()) {
    await AudioPlayerService.playPlaylist({ ...context, mode: 'force-pause' });
  }
}

export function useAudioPlayerInitializer() {
  useEffect(() => runLater(() => void restoreQueue(), SET_UP_AFTER_MS), []);
}
