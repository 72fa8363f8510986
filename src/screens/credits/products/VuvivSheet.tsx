import type { ComponentProps, ReactNode } from 'react';

import { useGetAccountProductVuviv } from '#/hooks/credits/useAccountProducts';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { AccountProductSheetLayout } from './AccountProductSheetLayout';
import { useVuvivCountDown } from './useVuvivCountDown';
import { VuvivCountdownCard } from './VuvivCountdownCard';

interface Props extends Omit<
  ComponentProps<typeof AccountProductSheetLayout>,
  'kind' | 'of' | 'title' | 'subtitle'
> {
  /** Of the one that can be started. */
  duration: string;
  children: ReactNode;
}

/** While a Vuviv runs, the sheet shows how long it lasts. */
export function VuvivSheet({ duration, children, showBalanceBadge, ...sheet }: Props) {
  const { t } = useLocalization();
  const product = useGetAccountProductVuviv();
  const { isVuvivActive, ...countdown } = useVuvivCountDown(product.data);
  const texts = isVuvivActive
    ? { title: t('vuviv.active.title'), subtitle: t('vuviv.active.subtitle') }
    : { title: t('vuviv.inactive.title'), subtitle: t('vuviv.inactive.subtitle', { duration }) };
  return (
    <AccountProductSheetLayout
      {...sheet}
      {...texts}
      kind="vuviv"
      of={product}
      nextRefreshDate={product.data?.refresh.nextRefreshDate}
      hideNextRefreshAndActivations={isVuvivActive}
      showBalanceBadge={showBalanceBadge && !isVuvivActive}
    >
      {isVuvivActive ? <VuvivCountdownCard {...countdown} /> : children}
    </AccountProductSheetLayout>
  );
}
