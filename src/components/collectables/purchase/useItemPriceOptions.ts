import { useState } from 'react';

import { PriceOptionType } from '#/api/oblune/graphql/generated';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { showErrorToast } from '#/services/toast/systemToasts';
import type { PurchaseOption } from '#/transformers/item/purchaseState';

export const MORE = 'More';

const FIRST_CUSTOM_AMOUNT = 3;

/** The amount that somebody chooses to pay: one of those on offer, or one of their own. */
export function useItemPriceOptions({ priceOptions }: Pick<PurchaseOption, 'priceOptions'>) {
  const { t } = useLocalization();
  const minPricingOption = priceOptions[0]?.price ?? 0;
  const [choice, setChoice] = useState<{ minimum: number; option: number | typeof MORE }>();
  const [typed, setCustomPricingOption] = useState<number | null>();

  // When other amounts are offered, their first one is chosen.
  const selectedOption = choice?.minimum === minPricingOption ? choice.option : minPricingOption;
  const moreOptionsSelected = selectedOption === MORE;
  const customPricingOption = typed === undefined ? minPricingOption * FIRST_CUSTOM_AMOUNT || null : typed;

  return {
    minPricingOption,
    checkoutOptions: [...priceOptions.map(({ price }) => price), MORE] as const,
    suggestedAmount: priceOptions.find(({ type }) => type === PriceOptionType.Suggested)?.price,
    selectedOption,
    setSelectedOption: (option: number | typeof MORE) => setChoice({ minimum: minPricingOption, option }),
    moreOptionsSelected,
    customPricingOption,
    setCustomPricingOption,
    amountToPay: moreOptionsSelected ? (customPricingOption ?? 0) : selectedOption,
    /** A custom amount has to be more than the smallest one on offer; one that isn't is told so. */
    verifyCheckoutOption(): 'success' | 'error' {
      if (!moreOptionsSelected || (customPricingOption ?? 0) > minPricingOption) return 'success';
      const minimumPayment = `${minPricingOption}=`;
      showErrorToast(t('collectableCollection.validation.invalidAmount', { minimumPayment }));
      return 'error';
    },
  };
}
