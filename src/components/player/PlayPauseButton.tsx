import type { StyleProp, ViewStyle } from 'react-native';

import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { useOptimisticPlaying } from '#/hooks/player/useAudioPlayerState';
import { AudioPlayerService } from '#/services/AudioPlayerHandler/AudioPlayerService';
import { MainStyles } from '#/theme/layout';
import { PlayPauseIcon, type PlayIconProps } from './PlayPauseIcon';

interface Props extends PlayIconProps {
  style?: StyleProp<ViewStyle>;
}

/** Plays and pauses the queue. */
export function PlayPauseButton({ size, color, style }: Props) {
  const playing = useOptimisticPlaying();
  return (
    <PressableOpacity
      accessibilityLabel={playing ? 'Pause' : 'Play'}
      haptic="selection"
      onPress={() => void AudioPlayerService.playOrPause()}
      style={[MainStyles.fillCenter, style]}
    >
      <PlayPauseIcon size={size} color={color} playing={playing} />
    </PressableOpacity>
  );
}
