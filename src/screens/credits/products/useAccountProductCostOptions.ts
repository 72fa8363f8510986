import { useState } from 'react';

import { useBalance } from '#/hooks/credits/useBalance';
import type { ProductPrices } from '#/transformers/credits/accountProducts';

/** The choice among a product's prices: the first until somebody chooses, also when the prices come late. */
export function useAccountProductCostOptions(prices: ProductPrices = {}) {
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
