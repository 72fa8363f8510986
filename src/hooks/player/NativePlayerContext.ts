import { createContext } from 'react';
import type { SharedValue } from 'react-native-reanimated';

import type { PlaybackProgress, PlaybackReport } from '#/platform/audio';
import { createSharedValue } from '#/platform/shared-values';

/** What animations read from the player, off the script thread. */
export interface NativePlayerValues {
  playbackState: SharedValue<PlaybackReport>;
  playbackProgress: SharedValue<PlaybackProgress | null>;
}

export const createNativePlayerValues = (): NativePlayerValues => ({
  playbackState: createSharedValue<PlaybackReport>({ state: 'none' }),
  playbackProgress: createSharedValue<PlaybackProgress | null>(null),
});

export const NativePlayerContext = createContext(createNativePlayerValues());
