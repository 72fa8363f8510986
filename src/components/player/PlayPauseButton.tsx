import type { StyleProp, ViewStyle } from 'react-native';

import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useOptimisticPlaying } from '#/hooks/player/useAudioPlayerState';
import { AudioPlayerService } from '#/services/AudioPlayerHandler/AudioPlayerService';
import { MainStyles } from '#/theme/layout';
import { PlayPauseIcon, type PlayIconProps } from './PlayPauseIcon';

interface Props extends PlayIconProps {
  style?: StyleProp<ViewStyle>;
}

export function PlayPauseButton({ size, color, style }: Props) {
  const { t } = useLocalization();
  const playing = useOptimisticPlaying();
  return (
    <PressableOpacity
      accessibilityLabel={t(playing ? 'labels.pause' : 'labels.play')}
      haptic="selection"
      onPress={() => void AudioPlayerService.playOrPause()}
      style={[MainStyles.fillCenter, style]}
    >
      <PlayPauseIcon size={size} color={color} playing={playing} />
    </PressableOpacity>
  );
}
