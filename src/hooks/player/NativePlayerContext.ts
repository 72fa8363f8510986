import { createContext } from 'react';
import { makeMutable, type SharedValue } from 'react-native-reanimated';

import type { PlaybackProgress, PlaybackReport } from '#/platform/audio';

/** What animations read of the player, away from the script's thread. */
export interface NativePlayerValues {
  playbackState: SharedValue<PlaybackReport>;
  playbackProgress: SharedValue<PlaybackProgress | null>;
}

export const NativePlayerContext = createContext<NativePlayerValues>({
  playbackState: makeMutable<PlaybackReport>({ state: 'none' }),
  playbackProgress: makeMutable<PlaybackProgress | null>(null),
});
