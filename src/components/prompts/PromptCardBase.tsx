import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { RepeatedLinesAnimation } from '#/components/effects/RepeatedLinesAnimation';
import { Icon, type IconName } from '#/components/icons/Icon';
import { IconButton } from '#/components/icons/IconButton';
import { Artwork } from '#/components/images/Artwork';
import { ITunesIcon } from '#/components/music-services/ITunesIcon';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Appearing } from '#/platform/transitions/Appearing';
import { Color } from '#/theme/Color';
import { getTextHeight } from '#/theme/FontStyles';
import type { ProfilePrompt, PromptTrack } from '#/transformers/prompt/transformPrompt';

export const PROMPT_CARD_CONTAINER_BORDER_RADIUS = 16;
export const PROMPT_CARD_BACKGROUND_COLOR = Color.BLACK_86_SOLID;

const ARTWORK_SIZE = 48;

interface Props {
  /** Without an answer the card is a placeholder. */
  profilePrompt?: ProfilePrompt;
  icon?: IconName;
  /** Makes the icon a button. */
  onPressIcon?(): void;
  iconLabel?: string;
  iconSize?: number;
  iconAlingment?: ViewStyle['justifyContent'];
  isTrackPlaying?: boolean;
  isLoading?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

export function PromptCardBase({
  profilePrompt,
  icon,
  onPressIcon,
  iconLabel = '',
  iconSize = 20,
  iconAlingment = 'center',
  isTrackPlaying = false,
  isLoading = false,
  containerStyle,
}: Props) {
  const { t } = useLocalization();
  return (
    <View style={[styles.card, containerStyle]}>
      <View style={styles.answer}>
        <OBText
          variant="12BoldParagraph"
          color={profilePrompt ? Color.WHITE_95_SOLID : Color.WHITE_50}
          numberOfLines={1}
        >
          {profilePrompt?.prompt.prompt ?? t('editProfile.promptsPlaceholder')}
        </OBText>
        <View style={styles.track}>
          {profilePrompt ? (
            <PromptSong track={profilePrompt.promptTrack} isPlaying={isTrackPlaying} />
          ) : (
            <SongShape />
          )}
        </View>
      </View>
      <View style={{ justifyContent: iconAlingment }}>
        {isLoading ? (
          <ObluneActivityIndicator size="small" />
        ) : (
          icon &&
          (onPressIcon ? (
            <IconButton icon={icon} size={iconSize} accessibilityLabel={iconLabel} onPress={onPressIcon} />
          ) : (
            <Icon name={icon} size={iconSize} />
          ))
        )}
      </View>
    </View>
  );
}

interface SongProps {
  track: PromptTrack;
  isPlaying?: boolean;
}

export const PromptSong = ({ track, isPlaying }: SongProps) => (
  <>
    <Artwork uri={track.image} imageSize={ARTWORK_SIZE} />
    <View style={styles.lines}>
      <View style={styles.line}>
        {isPlaying && (
          <Appearing>
            <RepeatedLinesAnimation colors={BARS} itemWidth={2} />
          </Appearing>
        )}
        <OBText variant="16BoldParagraph" numberOfLines={2} style={styles.shrink}>
          {track.trackName}
        </OBText>
      </View>
      <View style={styles.line}>
        <OBText variant="12RegularParagraph" color={Color.WHITE_50} numberOfLines={1} style={styles.shrink}>
          {track.artistName}
        </OBText>
        <ITunesIcon id={track.id} />
      </View>
    </View>
  </>
);

const SongShape = ({ isLoading }: { isLoading?: boolean }) => (
  <>
    <Block isLoading={isLoading} width={ARTWORK_SIZE} height={ARTWORK_SIZE} />
    <View style={styles.bars}>
      <Block isLoading={isLoading} width={90} height={16} />
      <Block isLoading={isLoading} width={60} height={12} />
    </View>
  </>
);

const Block = ({ isLoading, ...size }: { isLoading?: boolean; width: number; height: number }) =>
  isLoading ? <Skeleton onCard {...size} radius={4} /> : <View style={[styles.blank, size]} />;

export const PromptCardSkeletons = ({ count }: { count: number }) =>
  Array.from({ length: count }, (_, place) => (
    <View key={place} aria-busy style={styles.card}>
      <View style={styles.answer}>
        <Skeleton onCard width={240} height={getTextHeight(12)} radius={4} style={styles.title} />
        <View style={styles.track}>
          <SongShape isLoading />
        </View>
      </View>
    </View>
  ));

const BARS = { active: Color.WHITE_95_SOLID, inactive: Color.WHITE_5 };

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 8,
    minHeight: 102,
    padding: 12,
    borderRadius: PROMPT_CARD_CONTAINER_BORDER_RADIUS,
    borderCurve: 'continuous',
    backgroundColor: PROMPT_CARD_BACKGROUND_COLOR,
  },
  answer: { flex: 1, justifyContent: 'center', gap: 8 },
  title: { maxWidth: '100%' },
  track: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  lines: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  shrink: { flexShrink: 1 },
  bars: { gap: 4 },
  blank: { borderRadius: 4, backgroundColor: Color.WHITE_10 },
});
