import { useState } from 'react';

import { LoggerService } from '#/core/logger/LoggerService';
import { currentSession, isCurrentSession } from '#/core/session/currentSession';
import type { PurchaseResult } from '#/hooks/collectables/useItemPurchaseCheck';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBottomSheet, useStackedBottomSheet } from '#/hooks/sheets/useBottomSheet';
import { openOverTabs } from '#/navigation/openOverTabs';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { runExclusively } from '#/services/collectables/runExclusively';
import { showErrorToast } from '#/services/toast/systemToasts';
import { ItemErrorMissingImplementation, type AnyItem } from '#/transformers/item/types';
import { wait } from '#/utils/wait';
import { toFailureText } from './checkout';

const MIN_PROCESSING_MS = 2500;

interface Checkout {
  item: AnyItem;
  /** Undefined as long as it isn't known; nothing can be paid then. */
  amountToPay?: number;
  currentBalance?: number;
  isInsufficientBalance: boolean;
  /** The wall that the release was found on. */
  sourceGridId?: number;
  /** Pays or claims. */
  callback(): Promise<PurchaseResult | void>;
}

/** What the main button of the purchase and the claim sheet does. */
export function useBottomSheetCallbackProcessing({
  item,
  amountToPay,
  currentBalance,
  isInsufficientBalance,
  sourceGridId,
  callback,
}: Checkout) {
  const { t } = useLocalization();
  const { closeBottomSheet } = useBottomSheet();
  const { closeBottomSheet: closeStackedSheet } = useStackedBottomSheet();
  const [isProcessing, setIsProcessing] = useState(false);

  const process = async () => {
    const session = currentSession();
    setIsProcessing(true);
    const [outcome] = await Promise.allSettled([callback(), wait(MIN_PROCESSING_MS)]);
    setIsProcessing(false);
    closeStackedSheet();
    closeBottomSheet();
    const result = outcome.status === 'rejected' ? { error: outcome.reason } : outcome.value;
    if (!result || !('error' in result)) return;
    LoggerService.warn('[Checkout] It came to nothing', { error: result.error });
    if (isCurrentSession(session)) showErrorToast(t(toFailureText(result.error)));
  };

  const bottomSheetProcess = async () => {
    if (amountToPay === undefined || currentBalance === undefined) return;
    if (item.price === null) {
      const error = new ItemErrorMissingImplementation('useBottomSheetCallbackProcessing');
      LoggerService.error('[Checkout] A release without a price', { error });
      return;
    }
    Analytics.trackEvent(AnalyticsEvent.ITEM_COLLECTION_CHECKOUT_CLICKED, {
      item_release_id: item.itemReleaseId,
      price: item.price,
      amount_paid: amountToPay,
      amount_over_paid: amountToPay - item.price,
      current_balance: currentBalance,
      user_has_to_topup: isInsufficientBalance,
      item_type: item.resource,
      grid_id: sourceGridId,
    });
    await runExclusively(async () => {
      if (!isInsufficientBalance) return process();
      closeBottomSheet(() => openOverTabs('Wallet', { source: 'itemPurchase', onTopUpSuccess: process }));
    });
  };

  return { bottomSheetProcess, isProcessing };
}
