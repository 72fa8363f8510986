import { NavigationContext } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useContext, useEffect } from 'react';

import { LoggerService } from '#/core/logger/LoggerService';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { useOnScreenBlur } from '#/hooks/sheets/useOnScreenBlur';
import { AudioPlayerService } from '#/services/AudioPlayerHandler/AudioPlayerService';
import { ActivePreviewTrackURLAtom } from '#/states/Player/previewAtoms';

const getActiveUrl = () => AppAtomStore.get(ActivePreviewTrackURLAtom);
const forgetPreview = () => AppAtomStore.set(ActivePreviewTrackURLAtom, null);

async function stopTrack() {
  await AudioPlayerService.pausePreview();
  forgetPreview();
}

/** Stops the preview if it is the one playing. Resolves once the preview plays, has stopped or has failed. */
async function playTrack({ previewUrl, loop }: { previewUrl: string; loop?: boolean }) {
  if (getActiveUrl() === previewUrl) return stopTrack();
  AppAtomStore.set(ActivePreviewTrackURLAtom, previewUrl);
  AudioPlayerService.onSoundPlaybackEnded(forgetPreview);
  try {
    await AudioPlayerService.playPreview({ previewUrl, loop });
  } catch (error) {
    LoggerService.error('Error playing external audio', { error });
    forgetPreview();
  }
}

export const stopActiveTrack = () => {
  if (getActiveUrl() !== null) void stopTrack();
};

/**
 * One preview for the whole app. It ends with its sound, when the queue starts, and when the screen changes.
 */
export function usePreviewPlayback() {
  const screen = useContext(NavigationContext);
  useOnScreenBlur(stopActiveTrack);
  useEffect(() => screen?.addListener('beforeRemove', stopActiveTrack), [screen]);

  return { activeTrackUrl: useAtomValue(ActivePreviewTrackURLAtom), playTrack, stopTrack };
}
