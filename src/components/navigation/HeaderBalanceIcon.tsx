import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';

import { CountingAmount } from '#/components/credits/CountingAmount';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { useBalance } from '#/hooks/credits/useBalance';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { openInTab } from '#/navigation/openInTab';
import { openOverTabs } from '#/navigation/openOverTabs';
import { Color } from '#/theme/Color';

const SOURCE = 'userMenu';

/** What the person can spend. A press leads to earning more, a long press to the wallet. */
export function HeaderBalanceIcon() {
  const { t } = useLocalization();
  const { shownBalance, refreshBalances } = useBalance();
  // Much of what people do in between pays.
  useFocusEffect(useCallback(() => void refreshBalances({ cancelRefetch: false }), [refreshBalances]));

  return (
    <PressableOpacity
      accessibilityLabel={
        shownBalance === undefined ? t('wallet.title') : t('labels.credits', { count: shownBalance })
      }
      haptic="selection"
      hapticLongPress="impactHeavy"
      hitSlop={6}
      onPress={() => openInTab('EarnCredits', { source: SOURCE })}
      onLongPress={() => openOverTabs('Wallet', { source: SOURCE })}
      style={styles.pill}
    >
      <CountingAmount amount={shownBalance} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: 32,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: Color.WHITE_10,
  },
});
