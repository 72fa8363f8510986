import { useEffect, type PropsWithChildren } from 'react';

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

/** A paused player tells its position only once, and Android may begin the screens anew after that. */
const values = createNativePlayerValues();

export function NativePlayerProvider({ children }: PropsWithChildren) {
  useEffect(() => AudioPlayerService.setListeners(createPlayerListeners(values)), []);
  // When Android ends all screens, none of them is left.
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
