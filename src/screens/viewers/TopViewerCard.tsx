import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { ObluneImage } from '#/components/images/ObluneImage';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { HOME_CARD_GRADIENT } from '#/theme/homeCard';

interface Size {
  width?: number;
  height?: number;
}

interface Props extends Size {
  /** A bar stands for an unknown one. */
  name?: string;
  picture?: string;
  isOnline?: boolean;
  viewedCount: number;
  viewedAgo: string;
  onPress(): void;
}

/** Who visited how often, and when last. */
export function TopViewerCard({
  name,
  picture,
  isOnline,
  viewedCount: count,
  viewedAgo,
  onPress,
  width = 150,
  height = 200,
}: Props) {
  const { t } = useLocalization();
  const times = t(count === 1 ? 'viewers.topViewers.xTimesSingular' : 'viewers.topViewers.xTimesPlural', {
    count,
  });
  return (
    <PressableOpacity
      haptic="selection"
      accessibilityLabel={[name, t('viewers.topViewers.viewedYou'), times, viewedAgo]
        .filter(Boolean)
        .join(', ')}
      onPress={onPress}
      style={[styles.card, { width, height }]}
    >
      <ObluneImage source={picture} style={[styles.picture, { width, height }]} />
      <LinearGradient {...HOME_CARD_GRADIENT} style={styles.texts}>
        <View style={styles.name}>
          {name ? (
            <OBText variant="16BoldParagraph" numberOfLines={1} style={styles.shrink}>
              {name}
            </OBText>
          ) : (
            <View style={styles.hiddenName} />
          )}
          {isOnline && <Icon name="greenDot" size={8} />}
        </View>
        <View>
          <OBText>{t('viewers.topViewers.viewedYou')}</OBText>
          <OBText variant="24BoldParagraph" numberOfLines={1}>
            {times}
          </OBText>
          <OBText variant="12RegularParagraph">{viewedAgo}</OBText>
        </View>
      </LinearGradient>
    </PressableOpacity>
  );
}

export const TopViewerCardSkeleton = ({ width = 150, height = 200 }: Size) => (
  <Skeleton width={width} height={height} radius={20} style={styles.skeleton} />
);

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: 20, borderCurve: 'continuous', backgroundColor: Color.GRAY },
  picture: { position: 'absolute' },
  texts: { flex: 1, justifyContent: 'space-between', padding: 12 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 20 },
  shrink: { flexShrink: 1 },
  hiddenName: { width: 70, height: 20, borderRadius: 6, backgroundColor: Color.WHITE_50 },
  skeleton: { flexShrink: 0 },
});
