import { StyleSheet, View } from 'react-native';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { CountingAmount } from '#/components/credits/CountingAmount';
import { CurrencyLine } from '#/components/credits/CurrencyLine';
import { OBText } from '#/components/text/OBText';
import { useBalance } from '#/hooks/credits/useBalance';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { openOverTabs } from '#/navigation/openOverTabs';
import type { TopupSource } from '#/navigation/routes';
import { Color } from '#/theme/Color';

export function BalanceSection({ source }: { source: TopupSource }) {
  const { t } = useLocalization();
  const { shownBalance } = useBalance();
  return (
    <View style={styles.panel}>
      <View style={styles.balance}>
        <OBText variant="12BoldTitle" color={Color.WHITE_80} transform="uppercase">
          {t('earnCredits.balance.title')}
        </OBText>
        <CountingAmount amount={shownBalance} variant="40BoldParagraph" coinSize={24} />
        <CurrencyLine />
      </View>
      <ObluneMonoButton
        haptic="selection"
        label={t('earnCredits.balance.cta')}
        onPress={() => openOverTabs('Wallet', { source })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 20,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10,
  },
  balance: { flex: 1, gap: 4 },
});
