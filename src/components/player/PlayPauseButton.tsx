import { useAtomValue } from 'jotai';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Waiting } from '#/components/placeholders/Waiting';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useOptimisticPlaying } from '#/hooks/player/useAudioPlayerState';
import { AudioPlayerService } from '#/services/AudioPlayerHandler/AudioPlayerService';
import { IsLoadingAtom } from '#/states/Player/playbackAtoms';
import { MainStyles } from '#/theme/layout';
import { PLAY_ICON_SIZES, PlayPauseIcon, type PlayIconProps } from './PlayPauseIcon';

interface Props extends PlayIconProps {
  style?: StyleProp<ViewStyle>;
}

const SPINNER_SIZE = 36;

export function PlayPauseButton({ size = 'large', color, style }: Props) {
  const { t } = useLocalization();
  const playing = useOptimisticPlaying();
  const isLoading = useAtomValue(IsLoadingAtom);
  return (
    <PressableOpacity
      aria-busy={isLoading}
      accessibilityLabel={t(playing ? 'labels.pause' : 'labels.play')}
      haptic="selection"
      onPress={() => void AudioPlayerService.playOrPause()}
      style={[MainStyles.fillCenter, style]}
    >
      <PlayPauseIcon size={size} color={color} playing={playing} />
      {isLoading && (
        <View
          style={[StyleSheet.absoluteFill, { transform: [{ scale: PLAY_ICON_SIZES[size] / SPINNER_SIZE }] }]}
        >
          <Waiting />
        </View>
      )}
    </PressableOpacity>
  );
}
