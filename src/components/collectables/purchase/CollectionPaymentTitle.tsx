import { StyleSheet, View } from 'react-native';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';

interface Standing {
  isClaim?: boolean;
  isFirstCollector?: boolean;
  isTopCollector?: boolean;
  /** The amount that makes the person the top collector. */
  suggestedAmount?: number;
  supportAmount?: number;
}

const STATES = {
  claim: { text: 'claim', ground: Color.GREEN_20, color: Color.GREEN },
  first: { text: 'first', ground: Color.WHITE_10, color: Color.WHITE_95_SOLID },
  top: { text: 'top', ground: Color.GREEN_20, color: Color.GREEN },
  almostTop: { text: 'topToBe', ground: Color.GREEN_20, color: Color.GREEN },
  amountRequired: { text: 'topToBeAmountMissing', ground: Color.PURPLE_10, color: Color.PURPLE_DARK },
} as const;

export function getPaymentState({
  isClaim,
  isFirstCollector,
  isTopCollector,
  suggestedAmount = 0,
  supportAmount,
}: Standing): keyof typeof STATES {
  if (isClaim) return 'claim';
  if (isFirstCollector) return 'first';
  if (isTopCollector) return 'top';
  return supportAmount && supportAmount >= suggestedAmount ? 'almostTop' : 'amountRequired';
}

/** Where a payment would put the person among the collectors. */
export function CollectionPaymentTitle({ isLoading, ...standing }: Standing & { isLoading?: boolean }) {
  const { t } = useLocalization();
  if (isLoading) {
    return (
      <View style={[styles.band, styles.loading]}>
        <ObluneActivityIndicator size="small" />
      </View>
    );
  }
  const amount = standing.suggestedAmount ?? 0;
  const { text, ground, color } = STATES[getPaymentState(standing)];
  return (
    <View style={[styles.band, { backgroundColor: ground }]}>
      <OBText variant="10BoldParagraph" color={color} align="center" aria-live="polite">
        {t(`collectableCollection.collectionPaymentTitle.${text}`, { amount }, { count: amount })}
      </OBText>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    minHeight: 36,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 6,
    paddingHorizontal: 12,
  },
  loading: { backgroundColor: Color.WHITE_10 },
});
