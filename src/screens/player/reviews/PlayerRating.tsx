import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  type SharedValue,
} from 'react-native-reanimated';

import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import type { ItemTrackPage } from '#/transformers/item/itemTrackPage';
import { PlayerPreviewHighlightedContainer } from '../preview/PlayerPreviewHighlightedContainer';

const HIGHEST = 77;
const LOWEST = 1;
const GROWTH = { duration: 500, dampingRatio: 0.7 };

interface Props {
  isLoading: boolean;
  formattedAverage?: string;
  scores?: NonNullable<ItemTrackPage['ratings']>['scores'];
  /** The bars grow when this turns true. */
  hasBottomSheetBeenOpened: SharedValue<boolean>;
}

export function PlayerRating({ isLoading, formattedAverage, scores, hasBottomSheetBeenOpened }: Props) {
  const { t } = useLocalization();
  if (!isLoading && (formattedAverage === undefined || !scores)) return null;
  const most = Math.max(0, ...(scores ?? []).map(({ value }) => value));
  const heightOf = (value: number) => Math.max(LOWEST, most > 0 ? (value / most) * HIGHEST : 0);
  const ends = scores?.length ? [scores[0]!, scores.at(-1)!] : [];

  return (
    <PlayerPreviewHighlightedContainer isLoading={isLoading} loadingLayoutHeight={188}>
      <View style={styles.row}>
        <OBText role="heading" variant="20BoldParagraph">
          {t('player.sections.rating.title')}
        </OBText>
        <View style={styles.average}>
          <OBText variant="20BoldParagraph" style={styles.figures}>
            {formattedAverage}
          </OBText>
          <OBText variant="18BoldParagraph">{t('player.sections.rating.ratingStar')}</OBText>
        </View>
      </View>
      <View style={styles.bars}>
        {scores?.map(({ score, value }) => (
          <Bar key={score} height={heightOf(value)} isGrown={hasBottomSheetBeenOpened} />
        ))}
      </View>
      <View style={styles.row}>
        {ends.map(({ score }, index) => (
          <OBText key={index} variant="12BoldParagraph" color={Color.WHITE_50}>
            {t('player.sections.rating.ratingWithStars', { rating: score })}
          </OBText>
        ))}
      </View>
    </PlayerPreviewHighlightedContainer>
  );
}

function Bar({ height, isGrown }: { height: number; isGrown: SharedValue<boolean> }) {
  const current = useSharedValue(0);
  useAnimatedReaction(
    () => (isGrown.get() ? height : 0),
    (target, before) => {
      if (target !== before) current.set(withSpring(target, GROWTH));
    },
    [height],
  );
  const growing = useAnimatedStyle(() => ({ height: current.get() }));
  return <Animated.View style={[styles.bar, growing]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  average: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  figures: { fontVariant: ['tabular-nums'] },
  bars: { height: 100, flexDirection: 'row', alignItems: 'flex-end', gap: 2, marginBottom: 8 },
  bar: { flex: 1, borderRadius: 4, backgroundColor: Color.WHITE_95_SOLID },
});
