import { StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';

const SIZE = 16;
const STARS = [1, 2, 3, 4, 5];

interface Props {
  rating: number;
  color?: string;
}

/** Shows half stars, rounded down. */
export function MusicFeedPostRatingStars({ rating, color = Color.WHITE_95_SOLID }: Props) {
  const { t } = useLocalization();
  return (
    <View role="img" aria-label={t('labels.stars', { rating, most: 5 })} style={styles.row}>
      {STARS.map((star) => {
        const isFull = rating >= star;
        return (
          <View key={star} style={styles.star}>
            <Icon name="star" size={SIZE} color={color} style={!isFull && styles.empty} />
            {!isFull && rating >= star - 0.5 && (
              <View style={styles.half}>
                <Icon name="star" size={SIZE} color={color} />
              </View>
            )}
          </View>
        );
      })}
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
  star: { width: SIZE, height: SIZE, justifyContent: 'center' },
  empty: { opacity: 0.3 },
  half: {
    position: 'absolute',
    left: 0,
    width: SIZE / 2,
    height: SIZE,
    justifyContent: 'center',
    overflow: 'hidden',
  },
});
