import type { StyleProp, ViewStyle } from 'react-native';

import { IconButton } from '#/components/icons/IconButton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { openAppleMusicTrack, openTrackByArtistAndTitle } from '#/services/music-services/openTrack';
import { Color } from '#/theme/Color';

interface ITunesIconProps {
  /** The track's id in the music store. */
  id?: number;
  artist?: string;
  trackName?: string;
  variant?: 'dark' | 'light';
  style?: StyleProp<ViewStyle>;
}

export function ITunesIcon({ id, artist, trackName, variant = 'dark', style }: ITunesIconProps) {
  const { t } = useLocalization();
  const open = async () => {
    if (id) await openAppleMusicTrack(id);
    else if (artist && trackName) await openTrackByArtistAndTitle(artist, trackName);
  };
  return (
    <IconButton
      icon="iTunes"
      size={12}
      color={variant === 'dark' ? Color.WHITE_50 : Color.BLACK_50}
      accessibilityLabel={t('labels.openInAppleMusic')}
      // Small, and away from the names: the row around it does something else when it is pressed.
      hitSlop={{ top: 4, left: 4, bottom: 8, right: 8 }}
      style={style}
      onPress={() => void open()}
    />
  );
}
