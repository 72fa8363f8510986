import { createAudioPlayer } from 'expo-audio';

import { appState } from '#/platform/app-state';
import { setAudioMode } from './audioMode';
import { startPlayer } from './startPlayer';
import type { Sound, SoundOptions } from './types';

/**
 * A sound for a moment in a screen, loaded at once: an address, or a file that ships with the app. Unlike the queue it
 * waits while the app is away.
 */
export function createSound(source: string | number, { loop = false, onEnd }: SoundOptions = {}): Sound {
  const player = createAudioPlayer(source);
  // What Android repeats by itself, it loads a hundred times ahead. That is little for silence, and 40 MB for a song.
  player.loop = loop && typeof source === 'number';

  /** Settles the pending start. */
  let settle: (error?: Error) => void = () => {};
  /** A sound that failed to load doesn't report that again when it is played. */
  let failure: Error | null = null;
  let hasBegun = false;
  let isOver = false;
  let isHeldBack = false;

  const reports = player.addListener('playbackStatusUpdate', ({ error, didJustFinish }) => {
    if (error) {
      failure = new Error(error);
      settle(failure);
      // It had begun, so nobody waits for its start any more.
      if (hasBegun) onEnd?.();
    } else if (!didJustFinish) {
      if (!player.isLoaded || player.isBuffering || player.paused) return;
      hasBegun = true;
      settle();
      // It has loaded only now, or a call is over that had silenced it.
      if (appState.current() !== 'active') holdBack();
    } else if (loop) {
      void player.seekTo(0);
      start();
    } else if (!isOver) {
      isOver = true;
      settle();
      onEnd?.();
    }
  });

  const holdBack = () => {
    isHeldBack = true;
    player.pause();
  };

  const start = () => {
    isHeldBack = true;
    // Played in the mode for music, it would silence other apps for good.
    setAudioMode(false, () => {
      if (!isHeldBack || appState.current() !== 'active') return;
      isHeldBack = false;
      startPlayer(player);
    });
  };

  const stopFollowing = appState.subscribe((state) => {
    if (state === 'active') {
      if (isHeldBack) start();
    } else if (!player.paused) holdBack();
  });

  const pause = () => {
    isHeldBack = false;
    player.pause();
    settle();
  };

  return {
    play: () =>
      new Promise((resolve, reject) => {
        settle();
        if (failure) return reject(failure);
        settle = (error) => (error ? reject(error) : resolve());
        // On Android a finished sound stays at its end.
        if (isOver) void player.seekTo(0);
        isOver = false;
        start();
      }),
    pause,
    remove() {
      pause();
      stopFollowing();
      reports.remove();
      player.remove();
      player.release();
    },
  };
}
