import { useEffect, type PropsWithChildren } from 'react';
import { useSharedValue } from 'react-native-reanimated';

import { registerReset } from '#/core/resets/sessionResets';
import { ENVIRONMENT } from '#/core/settings/buildConstants';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { NativePlayerContext } from '#/hooks/player/NativePlayerContext';
import type { PlaybackProgress, PlaybackReport } from '#/platform/audio';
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
  const playbackState = useSharedValue<PlaybackReport>({ state: 'none' });
  const playbackProgress = useSharedValue<PlaybackProgress | null>(null);

  useEffect(
    () => AudioPlayerService.setListeners(createPlayerListeners({ playbackState, playbackProgress })),
    [playbackState, playbackProgress],
  );
  useAudioPlayerInitializer();

  return (
    <NativePlayerContext value={{ playbackState, playbackProgress }}>
      {children}
      <PlayerProviderListener />
      {ENVIRONMENT !== 'prod' && <PlayerTestBridge />}
    </NativePlayerContext>
  );
}
