import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { OBCurrency } from '#/components/credits/OBCurrency';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { useMainPlayerBelowEdge } from '../MainPlayerProvider';

/** How many have collected the track, with how much, and how many listen. */
export function PlayerBottomSheetStats() {
  const { t } = useLocalization();
  const { statistics, isLoading } = useMainPlayerBelowEdge();
  const { formattedCollections, formattedAmountSpent, formattedListeners } = (!isLoading && statistics) || {};
  return (
    <View style={styles.row}>
      <Column title={t('player.statistics.supporters')} value={formattedCollections} />
      <Column title={t('player.statistics.inSupport')} value={formattedAmountSpent}>
        <OBCurrency.Symbol size={18} />
      </Column>
      <Column title={t('player.statistics.listeners')} value={formattedListeners} />
    </View>
  );
}

const Column = ({ title, value, children }: { title: string; value?: string; children?: ReactNode }) => (
  <View style={styles.column}>
    {value === undefined ? (
      <Skeleton width={80} height={30} />
    ) : (
      <View style={styles.value}>
        <OBText variant="24BoldParagraph">{value}</OBText>
        {children}
      </View>
    )}
    <OBText variant="12BoldParagraph" color={Color.WHITE_50}>
      {title}
    </OBText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 24 },
  column: { flex: 1, gap: 2 },
  value: { height: 30, flexDirection: 'row', alignItems: 'center', gap: 4 },
});
