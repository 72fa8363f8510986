import { StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useFrame } from '#/platform/frame';
import { Color } from '#/theme/Color';
import type { ActionableEarnTask } from '#/transformers/credits/earnPage';
import { EarnCreditsSection } from './EarnCreditsSection';

const ICONS = [
  'earnTopUpCreditsOne',
  'earnTopUpCreditsTwo',
  'earnTopUpCreditsThree',
  'earnTopUpCreditsFour',
  'earnTopUpCreditsFive',
] as const;

const GAP = 8;
const MARGIN = 16;
const HEIGHT_TO_WIDTH = 157 / 115;

interface TopUpCardProps {
  /** In credits. */
  value: number;
  buttonLabel: string;
  onPress?(): void;
  disabled: boolean;
  cardWidth: number;
  /** Its place in the row; later ones show more coins. */
  index: number;
}

const TopUpCard = ({ value, buttonLabel, onPress, disabled, cardWidth, index }: TopUpCardProps) => (
  <PressableOpacity
    haptic="selection"
    disabled={disabled}
    disabledVisual
    onPress={onPress}
    // In a row that wraps, Android would make a card with an `aspectRatio` only as high as its content.
    style={[styles.card, { width: cardWidth, minHeight: cardWidth * HEIGHT_TO_WIDTH }]}
  >
    <View style={styles.value}>
      <Icon name={ICONS[index] ?? 'earnTopUpCreditsSix'} size={60} />
      <OBText variant="18BoldParagraph">{value}</OBText>
    </View>
    <View style={styles.button}>
      <OBText variant="12BoldParagraph" color={Color.BLACK_90_SOLID}>
        {buttonLabel}
      </OBText>
    </View>
  </PressableOpacity>
);

interface Props {
  adTask: ActionableEarnTask;
  /** There is an ad to watch now. */
  hasAd: boolean;
}

export function TopUpSection({ adTask, hasAd }: Props) {
  const { t } = useLocalization();
  const { width } = useFrame();
  return (
    <EarnCreditsSection title={t('earnCredits.topUp.sectionTitle')}>
      <View style={styles.cards}>
        <TopUpCard
          value={adTask.reward}
          buttonLabel={t('earnCredits.topUp.cards.watchAddButtonTitle')}
          onPress={adTask.action}
          disabled={adTask.completed || !hasAd}
          cardWidth={(width - 2 * GAP - 2 * MARGIN) / 3}
          index={0}
        />
      </View>
    </EarnCreditsSection>
  );
}

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: GAP },
  card: {
    justifyContent: 'space-between',
    gap: 8,
    padding: 12,
    borderRadius: 12,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10,
  },
  value: { alignItems: 'center' },
  button: {
    alignItems: 'center',
    paddingVertical: 7,
    borderRadius: 40,
    backgroundColor: Color.WHITE_95_SOLID,
  },
});
