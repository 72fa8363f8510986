import { StyleSheet, View } from 'react-native';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { CountingAmount } from '#/components/credits/CountingAmount';
import { CurrencyLine } from '#/components/credits/CurrencyLine';
import { OBText } from '#/components/text/OBText';
import { useBalance } from '#/hooks/credits/useBalance';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { openInTab } from '#/navigation/openInTab';
import type { ScreenProps } from '#/navigation/routes';

export function WalletScreen({ route }: ScreenProps<'Wallet'>) {
  const { t } = useLocalization();
  const { bottom } = useVerticalInsets();
  const { shownBalance } = useBalance();
  return (
    <View style={[styles.sheet, { paddingBottom: bottom + 24 }]}>
      <OBText role="heading" variant="14BoldTitle" transform="uppercase">
        {t('wallet.title')}
      </OBText>
      <CountingAmount amount={shownBalance} variant="40BoldParagraph" coinSize={28} />
      <CurrencyLine />
      <ObluneMonoButton
        size="large"
        haptic="selection"
        label={t('earnCredits.title')}
        onPress={() => openInTab('EarnCredits', { source: route.params.source })}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { alignItems: 'center', gap: 8, paddingTop: 40, paddingHorizontal: 16 },
  button: { alignSelf: 'stretch', marginTop: 24 },
});
