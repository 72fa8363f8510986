import { useGetAccountProductVuviv } from '#/hooks/credits/useAccountProducts';
import { isProductInDoubt, useActivateProfileProductVuviv } from '#/hooks/credits/useActivateProduct';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { ProductControls } from './ProductControls';
import { useProductStart } from './useProductStart';
import { VuvivSheet } from './VuvivSheet';

/** Puts the profile first in others' decks for a while, and shows how long that lasts. */
export function VuvivScreen() {
  const { t } = useLocalization();
  const { data: product } = useGetAccountProductVuviv();
  const { activateProfileProductVuviv, isLoading } = useActivateProfileProductVuviv();
  const start = useProductStart(
    'vuviv',
    product,
    (creditAmount) => activateProfileProductVuviv(creditAmount === undefined ? undefined : { creditAmount }),
    () => isProductInDoubt('Vuviv'),
  );
  const { isFree, isPaid, isOver, costs } = start;

  const label = isPaid
    ? t('vuviv.inactive.button.launch')
    : t(isFree ? 'accountProductSheet.launchNow' : 'vuviv.inactive.button.disabled');
  return (
    <VuvivSheet
      duration={isPaid ? costs.selectedOption : (product?.refresh.formattedDuration ?? '')}
      remainingActivations={product?.remainingActivations}
      showBalanceBadge={isPaid}
      isBalanceSufficient={costs.isBalanceSufficient}
    >
      <ProductControls of={start} label={isOver ? undefined : label} isLoading={isLoading} />
    </VuvivSheet>
  );
}
