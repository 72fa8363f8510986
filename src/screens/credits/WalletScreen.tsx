import { StyleSheet, View } from 'react-native';

import { CountingAmount } from '#/components/credits/CountingAmount';
import { CurrencyLine } from '#/components/credits/CurrencyLine';
import { OBText } from '#/components/text/OBText';
import { useBalance } from '#/hooks/credits/useBalance';
import { useLocalization } from '#/hooks/localization/useLocalization';

/** Shows what there is to spend, and nothing else. */
export function WalletScreen() {
  const { t } = useLocalization();
  const { totalBalance, isLoaded } = useBalance();
  return (
    <View style={styles.sheet}>
      <OBText role="heading" variant="14BoldTitle" transform="uppercase">
        {t('wallet.title')}
      </OBText>
      <CountingAmount
        amount={isLoaded ? Math.round(totalBalance) : undefined}
        variant="32BoldParagraph"
        coinSize={24}
      />
      <CurrencyLine />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
});
