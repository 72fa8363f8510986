import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { ObluneBlurView } from '#/components/effects/ObluneBlurView';
import { OBText } from '#/components/text/OBText';
import { useBalance } from '#/hooks/credits/useBalance';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { UNKNOWN_AMOUNT } from './CountingAmount';
import { OBCurrency } from './OBCurrency';

interface BalanceChipProps {
  /** What the caller knows already; it stands there until the balance has loaded. */
  initialBalance?: number;
  text?: string;
  mainColor?: string;
  style?: StyleProp<ViewStyle>;
}

export function BalanceChip({ initialBalance, text, mainColor = Color.GREEN, style }: BalanceChipProps) {
  const { t } = useLocalization();
  const { shownBalance = initialBalance } = useBalance();
  return (
    <ObluneBlurView style={[styles.chip, style]}>
      <View style={[styles.tint, { backgroundColor: mainColor }]} />
      <View style={styles.content}>
        <OBText variant="12MonoButton" color={mainColor} transform="uppercase">
          {text ?? t('earnCredits.balance.title')}
        </OBText>
        <View style={[styles.separator, { backgroundColor: mainColor }]} />
        <OBCurrency.Amount variant="12MonoButton" color={mainColor}>
          {shownBalance ?? UNKNOWN_AMOUNT}
        </OBCurrency.Amount>
      </View>
    </ObluneBlurView>
  );
}

const styles = StyleSheet.create({
  chip: { height: 32, borderRadius: 20, overflow: 'hidden' },
  tint: { ...StyleSheet.absoluteFill, opacity: 0.1 },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 12 },
  separator: { width: 1, height: '100%', opacity: 0.15 },
});
