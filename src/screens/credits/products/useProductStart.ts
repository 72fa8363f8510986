import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { LoggerService } from '#/core/logger/LoggerService';
import { useBalance } from '#/hooks/credits/useBalance';
import { openOverTabs } from '#/navigation/openOverTabs';
import { repeatsChanges } from '#/services/changes/repeatsChanges';
import {
  AccountProductActivateAction,
  type BlastProduct,
  type ProductPrices,
  type VuvivProduct,
} from '#/transformers/credits/accountProducts';
import { wait } from '#/utils/wait';
import type { ProductKind } from './products';

/** How long the sheet shows again before the purchased product starts. */
const BACK_ON_SHEET_MS = 2000;

/** The choice among a product's prices: the first until somebody chooses, also when the prices come late. */
function useAccountProductCostOptions(prices: ProductPrices = {}) {
  const { totalBalance, isLoaded } = useBalance();
  const [chosen, updateSelectedOption] = useState<string>();
  const optionsArray = Object.keys(prices);
  const selectedOption = chosen !== undefined && chosen in prices ? chosen : (optionsArray[0] ?? '');
  const selectedPrice = prices[selectedOption];
  return {
    optionsArray,
    selectedOption,
    updateSelectedOption,
    selectedPrice,
    totalBalance,
    // As long as the balance isn't known, the backend decides.
    isBalanceSufficient: !isLoaded || (selectedPrice ?? 0) <= totalBalance,
  };
}

/** How a product can be started now, and what its button does about it. */
export function useProductStart(
  kind: ProductKind,
  product: BlastProduct | VuvivProduct | null | undefined,
  activate: (creditAmount?: number) => unknown,
  isInDoubt: () => boolean,
) {
  const navigation = useNavigation();
  const costs = useAccountProductCostOptions(product?.prices);
  const { selectedPrice, totalBalance: balance, isBalanceSufficient } = costs;
  const isFree = product?.action === AccountProductActivateAction.Allowance;
  // What has no price can't be bought.
  const isPaid = product?.action === AccountProductActivateAction.Purchase && selectedPrice !== undefined;

  /** With too few credits the wallet opens, unless they may have been spent on this very one. */
  const pay = (price: number) => {
    if (isBalanceSufficient || (repeatsChanges() && isInDoubt())) return void activate(price);
    openOverTabs('Wallet', {
      source: kind,
      async onTopUpSuccess(creditsAdded) {
        navigation.goBack();
        if (price > creditsAdded + balance) return;
        await wait(BACK_ON_SHEET_MS);
        activate(price);
      },
    });
  };

  return {
    kind,
    costs,
    isFree,
    isPaid,
    /** Free, but used up for now. */
    isOver: isFree && product?.remainingActivations === 0,
    start() {
      if (isFree) activate();
      else if (isPaid) pay(selectedPrice);
      else LoggerService.debug('The product can’t be started', { kind, action: product?.action });
    },
  };
}

export type ProductStart = ReturnType<typeof useProductStart>;
