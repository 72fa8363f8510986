import { useNavigation } from '@react-navigation/native';

import { openOverTabs } from '#/navigation/openOverTabs';
import type { TopupSource } from '#/navigation/routes';
import { wait } from '#/utils/wait';

/** How long the sheet shows again before the purchased product starts. */
const BACK_ON_SHEET_MS = 2000;

interface Payment {
  /** Nothing can be bought without one. */
  price: number | undefined;
  balance: number;
  source: TopupSource;
  activate(price: number): unknown;
}

/**
 * Starts a product for credits. With too few of them the wallet opens, where the person may still get enough.
 */
export function usePayWithCredits() {
  const navigation = useNavigation();
  return ({ price, balance, source, activate }: Payment) => {
    if (price === undefined) return;
    if (price <= balance) return void activate(price);
    openOverTabs('Wallet', {
      source,
      async onTopUpSuccess(creditsAdded) {
        navigation.goBack();
        if (price > creditsAdded + balance) return;
        await wait(BACK_ON_SHEET_MS);
        activate(price);
      },
    });
  };
}
