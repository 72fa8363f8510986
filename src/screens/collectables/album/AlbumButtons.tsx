import { StyleSheet, View } from 'react-native';

import { CollectionButton } from '#/components/collectables/CollectionButton';
import { Icon } from '#/components/icons/Icon';
import { PlayPauseIcon } from '#/components/player/PlayPauseIcon';
import { PressableOpacity, type PressableOpacityProps } from '#/components/pressables/PressableOpacity';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { disc } from '#/theme/layout';
import type { AlbumItem } from '#/transformers/item/types';

interface Props {
  album: AlbumItem;
  isListPlaying: boolean;
  onMenuPress(): void;
  /** Left out for an album without tracks. */
  onPlayPause?(): void;
  onReviewPress?(): void;
}

export function AlbumButtons({ album, isListPlaying, onMenuPress, onPlayPause, onReviewPress }: Props) {
  const { t } = useLocalization();
  return (
    <View style={styles.row}>
      {onPlayPause && (
        <CircularButton
          accessibilityLabel={t(isListPlaying ? 'labels.pause' : 'labels.play')}
          onPress={onPlayPause}
        >
          <PlayPauseIcon size="medium" playing={isListPlaying} />
        </CircularButton>
      )}
      <CollectionButton item={album} onReviewTrackPress={onReviewPress} />
      <CircularButton accessibilityLabel={t('labels.moreOptions')} onPress={onMenuPress}>
        <Icon name="threeDots" size={24} />
      </CircularButton>
    </View>
  );
}

const CircularButton = ({ style, ...props }: PressableOpacityProps) => (
  <PressableOpacity haptic="selection" {...props} style={[CircularButtonStyles.button, style]} />
);

const CircularButtonStyles = StyleSheet.create({
  button: { ...disc(44), backgroundColor: Color.BLACK_81_SOLID },
});

const styles = StyleSheet.create({
  row: {
    height: 48,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginVertical: 20,
  },
});
