import { useEffect, useState, type PropsWithChildren } from 'react';

import { registerReset } from '#/core/resets/sessionResets';
import { ENVIRONMENT } from '#/core/settings/buildConstants';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { createNativePlayerValues, NativePlayerContext } from '#/hooks/player/NativePlayerContext';
import { stopActiveTrack } from '#/hooks/player/usePreviewPlayback';
import { AudioPlayerService } from '#/services/AudioPlayerHandler/AudioPlayerService';
import { playbackService } from '#/services/AudioPlayerHandler/playbackService';
import { PlayerContext } from '#/states/Player/playerContextAtoms';
import { TotalTimeListenedAtom } from '#/states/Player/totalTimeListenedAtom';
import { createPlayerListeners, forgetListening } from './createPlayerListeners';
import { PlayerProviderListener } from './PlayerProviderListener';
import { PlayerTestBridge } from './PlayerTestBridge';
import { useAudioPlayerInitializer } from './useAudioPlayerInitializer';

playbackService();

registerReset('playback', async () => {
  await AudioPlayerService.destroy();
  forgetListening();
  AppAtomStore.set(PlayerContext, null);
  AppAtomStore.set(TotalTimeListenedAtom, 0);
});

export function NativePlayerProvider({ children }: PropsWithChildren) {
  const [values] = useState(createNativePlayerValues);
  useEffect(() => AudioPlayerService.setListeners(createPlayerListeners(values)), [values]);
  // When a shortcut opens the app anew, all screens go without being left.
  useEffect(() => stopActiveTrack, []);
  useAudioPlayerInitializer();

  return (
    <NativePlayerContext value={values}>
      {children}
      <PlayerProviderListener />
      {ENVIRONMENT !== 'prod' && <PlayerTestBridge />}
    </NativePlayerContext>
  );
}
