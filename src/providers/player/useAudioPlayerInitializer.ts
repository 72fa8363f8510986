import { useEffect } from 'react';

import { playWholeTracks } from '#/hooks/player/playWholeTracks';
import { runLater } from '#/platform/audio';
import { AudioPlayerService } from '#/services/AudioPlayerHandler/AudioPlayerService';

/** Delayed, so that the start of the app belongs to what is seen first. */
const SET_UP_AFTER_MS = 1000;

async function setUp() {
  await AudioPlayerService.initialize();
  await AudioPlayerService.restoreQueue();
  await playWholeTracks();
}

export function useAudioPlayerInitializer() {
  useEffect(() => runLater(() => void setUp(), SET_UP_AFTER_MS), []);
}
