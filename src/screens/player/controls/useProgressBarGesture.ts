import { useAtomValue } from 'jotai';
import { useContext, useEffect } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedReaction, useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useTimeout } from '#/hooks/animation/useTimeout';
import { ScreenWidth } from '#/hooks/layout/deviceSize';
import { NativePlayerContext } from '#/hooks/player/NativePlayerContext';
import { hapticFeedback } from '#/platform/haptics';
import { AudioPlayerService } from '#/services/AudioPlayerHandler/AudioPlayerService';
import { PlayerAnalytics } from '#/services/AudioPlayerHandler/PlayerAnalytics';
import { IsPlayerItemFocusInPlayer } from '#/states/Player/playbackAtoms';
import type { PlayableItem } from '#/states/Player/playlistItems';
import { clamp } from '#/utils/clamp';

export const ProgressBarWidth = ScreenWidth - 48;

const ACTIVE_FROM = 10;
/** The player needs a moment to report the new position. */
const HOLD_MS = 250;

const tick = () => hapticFeedback('keyboardRelease');

/** The bar follows the finger at once; the sound jumps when the finger is lifted. */
export function useProgressBarGesture({ item }: { item: PlayableItem }) {
  const { playbackProgress } = useContext(NativePlayerContext);
  const isActive = useAtomValue(IsPlayerItemFocusInPlayer(item));
  const chosen = useSharedValue<number | null>(null);
  const isSeeking = useSharedValue(false);
  const startTimer = useTimeout();

  useEffect(() => chosen.set(null), [chosen, item.itemReleaseId]);

  const progress = useDerivedValue(() => {
    const { position, duration } = playbackProgress.get() ?? { position: 0, duration: 0 };
    if (!isActive) return 0;
    if (isSeeking.get()) return chosen.get() ?? 0;
    return duration > 0 ? clamp(position / duration, 0, 1) : 0;
  });
  const position = useDerivedValue(() => progress.get() * (playbackProgress.get()?.duration ?? 0));

  useAnimatedReaction(
    () => chosen.get(),
    (fraction, before) => {
      if (fraction !== null && fraction !== before) scheduleOnRN(tick);
    },
  );

  const setSeeking = (isOn: boolean) => startTimer(() => isSeeking.set(isOn), isOn ? 0 : HOLD_MS);
  const commit = () => {
    const { duration } = playbackProgress.get() ?? { duration: 0 };
    void AudioPlayerService.seekTo((chosen.get() ?? 0) * duration);
    PlayerAnalytics.fireTrackSeekedEvent();
    setSeeking(false);
  };

  /** For screen readers and keys. */
  const seekBy = (seconds: number) => {
    if (!isActive) return;
    void AudioPlayerService.seekTo(seconds, true);
    PlayerAnalytics.fireTrackSeekedEvent();
  };

  const gesture = Gesture.Pan()
    .enabled(isActive)
    .activeOffsetX([-ACTIVE_FROM, ACTIVE_FROM])
    .onBegin(({ x }) => {
      chosen.set(clamp(x / ProgressBarWidth, 0, 1));
      isSeeking.set(true);
      scheduleOnRN(setSeeking, true);
    })
    .onUpdate(({ x }) => {
      chosen.set(clamp(x / ProgressBarWidth, 0, 1));
    })
    .onFinalize(() => {
      scheduleOnRN(commit);
    });

  return { gesture, progress, position, seekBy };
}
