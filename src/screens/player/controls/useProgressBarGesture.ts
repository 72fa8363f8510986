import { useAtomValue } from 'jotai';
import { useContext, useEffect, useRef } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedReaction, useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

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

const tick = () => hapticFeedback('keyboardRelease');

/** The bar follows the finger at once; the sound jumps when the finger is lifted. */
export function useProgressBarGesture({ item }: { item: PlayableItem }) {
  const { playbackProgress } = useContext(NativePlayerContext);
  const isActive = useAtomValue(IsPlayerItemFocusInPlayer(item));
  const chosen = useSharedValue<number | null>(null);
  const { isSeeking, resetSeeking, cancelResetSeeking } = useIsSeeking();

  useEffect(() => chosen.set(null), [chosen, item.itemReleaseId]);

  const progress = useDerivedValue(() => {
    const { position, duration } = playbackProgress.get() ?? { position: 0, duration: 0 };
    if (!isActive) return 0;
    if (isSeeking.get()) return chosen.get() ?? 0;
    return duration > 0 ? clamp(position / duration, 0, 1) : 0;
  });
  const progressPercentage = useDerivedValue(() => progress.get() * 100);
  const optimisticPlayerPosition = useDerivedValue(
    () => progress.get() * (playbackProgress.get()?.duration ?? 0),
  );

  useAnimatedReaction(
    () => chosen.get(),
    (fraction, before) => {
      if (fraction !== null && fraction !== before) scheduleOnRN(tick);
    },
  );

  const commit = () => {
    const { duration } = playbackProgress.get() ?? { duration: 0 };
    void AudioPlayerService.seekTo((chosen.get() ?? 0) * duration);
    PlayerAnalytics.fireTrackSeekedEvent();
    resetSeeking();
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
      scheduleOnRN(cancelResetSeeking);
    })
    .onUpdate(({ x }) => {
      chosen.set(clamp(x / ProgressBarWidth, 0, 1));
    })
    .onFinalize(() => {
      scheduleOnRN(commit);
    });

  return {
    gesture,
    progressBarWidth: ProgressBarWidth,
    progressPercentage,
    optimisticPlayerPosition,
    isSeeking,
    seekBy,
  };
}

/** The player needs a moment to report the new position. */
const HOLD_MS = 250;

/** Whether the bar shows the point that a finger has chosen, and not the player's. */
function useIsSeeking() {
  const isSeeking = useSharedValue(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const cancelResetSeeking = () => clearTimeout(timer.current);
  const resetSeeking = () => {
    cancelResetSeeking();
    timer.current = setTimeout(() => isSeeking.set(false), HOLD_MS);
  };
  useEffect(() => () => clearTimeout(timer.current), []);
  return { isSeeking, resetSeeking, cancelResetSeeking };
}
