import { StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';

const SIZE = 16;
/** With which each star is as large as its icon in that size. Phones would round the height down to 15. */
const WIDTH = 98;
/** From one star to the next. */
const STEP = 20.5;
const HALF_STAR = 7.35;
const STARS = [1, 2, 3, 4, 5];

interface Props {
  rating: number;
  color?: string;
}

/** Shows half stars, rounded down. */
export function MusicFeedPostRatingStars({ rating, color = Color.WHITE_95_SOLID }: Props) {
  const { t } = useLocalization();
  const full = Math.floor(rating);
  const width = full * STEP + (rating - full >= 0.5 ? HALF_STAR : 0);
  const stars = <Icon name="fiveStarsRating" width={WIDTH} height={SIZE} color={color} />;
  return (
    <View role="img" aria-label={t('labels.stars', { rating, most: STARS.length })} style={styles.stars}>
      <View style={styles.empty}>{stars}</View>
      <View style={[styles.given, { width }]}>{stars}</View>
    </View>
  );
}

export const MusicFeedPostRatingStarsSkeleton = () => (
  <View style={styles.row}>
    {STARS.map((star) => (
      <Skeleton key={star} width={SIZE} height={SIZE} radius="round" />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 3 },
  stars: { width: WIDTH },
  empty: { opacity: 0.3 },
  given: { position: 'absolute', overflow: 'hidden' },
});
