import { StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { ObluneImage } from '#/components/images/ObluneImage';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { WithExplicitIcon } from '#/components/tags/WithExplicitIcon';
import { MarqueeText } from '#/components/text/MarqueeText';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useAudioPlayerController } from '#/hooks/player/useAudioPlayerController';
import { useActivePlayable } from '#/hooks/player/useAudioPlayerState';
import {
  CHIP_HEIGHT,
  DYNAMIC_AVATAR_BACKGROUND_COLOR,
  DYNAMIC_AVATAR_GRADIENT_COLORS,
  EXPANDED_CHIP_HEIGHT,
  PLAYER_BOTTOM_TABS_GAP,
} from '#/navigation/tabBarMetrics';
import { useFrame } from '#/platform/frame';
import { Color } from '#/theme/Color';
import { FLOATING_SHADOW } from '#/theme/shadows';
import { PlayPauseButton } from './PlayPauseButton';
import { RotatingTrack } from './RotatingTrack';

const NAME_WIDTH = 200;
const ARTIST_WIDTH = 180;
const BUTTON_WIDTH = 48;
/** The width that a narrow phone needs beside the names. */
const REST_WIDTH = 2 * PLAYER_BOTTOM_TABS_GAP + 2 * CHIP_HEIGHT + 3 * 8 + BUTTON_WIDTH;

/** The mini player: what plays, a way to pause it, and the way to the player. */
export function DynamicAvatar() {
  const { t } = useLocalization();
  const playable = useActivePlayable();
  const { navigateToPlayer } = useAudioPlayerController();
  const room = useFrame().width - REST_WIDTH;
  if (!playable) return null;
  const { name, artistName, artwork, explicit, itemReleaseId } = playable;

  return (
    <View style={styles.chip}>
      <PressableOpacity
        accessibilityLabel={[name, artistName].filter(Boolean).join(', ')}
        accessibilityHint={t('labels.playerHint')}
        haptic="selection"
        onPress={navigateToPlayer}
        style={styles.track}
      >
        {Boolean(itemReleaseId) && (
          <View style={styles.disc}>
            <RotatingTrack />
          </View>
        )}
        {artwork ? (
          <ObluneImage source={artwork} optimizedSize="xs" style={styles.artwork} />
        ) : (
          <View style={[styles.artwork, styles.noArtwork]}>
            <Icon name="music" size={20} color={Color.WHITE_50} />
          </View>
        )}
        <View style={styles.names}>
          <MarqueeText
            width={Math.min(NAME_WIDTH, room)}
            variant="12BoldParagraph"
            transform="uppercase"
            gradientColors={DYNAMIC_AVATAR_GRADIENT_COLORS}
          >
            {name ?? ''}
          </MarqueeText>
          <View style={{ width: Math.min(ARTIST_WIDTH, room) }}>
            <WithExplicitIcon isExplicit={explicit}>
              <OBText variant="12BoldParagraph" color={Color.WHITE_50} numberOfLines={1}>
                {artistName}
              </OBText>
            </WithExplicitIcon>
          </View>
        </View>
      </PressableOpacity>
      {Boolean(itemReleaseId) && (
        <View style={styles.button}>
          <PlayPauseButton size="medium" color={Color.WHITE_95_SOLID} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    height: EXPANDED_CHIP_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: EXPANDED_CHIP_HEIGHT / 2,
    borderWidth: 1,
    borderColor: Color.WHITE_10,
    backgroundColor: DYNAMIC_AVATAR_BACKGROUND_COLOR,
    ...FLOATING_SHADOW,
  },
  track: { flex: 1, height: '100%', flexDirection: 'row', alignItems: 'center', gap: 8, paddingLeft: 4 },
  disc: {
    width: CHIP_HEIGHT,
    height: CHIP_HEIGHT,
    borderRadius: CHIP_HEIGHT / 2,
    backgroundColor: Color.WHITE_10,
  },
  artwork: { width: CHIP_HEIGHT, height: CHIP_HEIGHT, borderRadius: 8, backgroundColor: Color.GRAY_30 },
  noArtwork: { alignItems: 'center', justifyContent: 'center', backgroundColor: Color.WHITE_10 },
  names: { gap: 1 },
  button: { width: BUTTON_WIDTH, height: '100%' },
});
