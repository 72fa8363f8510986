import { useState } from 'react';

import { LoggerService } from '#/core/logger/LoggerService';
import { assertSession, currentSession, isUntold } from '#/core/session/currentSession';
import type { PurchaseResult } from '#/hooks/collectables/useItemPurchaseCheck';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBottomSheet, useStackedBottomSheet } from '#/hooks/sheets/useBottomSheet';
import { useIsShown } from '#/hooks/state/useIsShown';
import { openOverTabs } from '#/navigation/openOverTabs';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { runExclusively } from '#/services/collectables/runExclusively';
import { reportFailure, withdrawFailure } from '#/services/toast/reportFailure';
import { showSuccessToast } from '#/services/toast/systemToasts';
import { ItemErrorMissingImplementation, type AnyItem } from '#/transformers/item/types';
import { wait } from '#/utils/wait';
import { toFailureText } from './checkout';

const MIN_PROCESSING_MS = 2500;
const FAILURE = '[Checkout] It came to nothing';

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
  /** Runs once the release is collected, unless the sheet has been closed meanwhile. */
  onCollected(): void;
}

/** What the main button of the purchase and the claim sheet does. */
export function useBottomSheetCallbackProcessing({
  item,
  amountToPay,
  currentBalance,
  isInsufficientBalance,
  sourceGridId,
  callback,
  onCollected,
}: Checkout) {
  const { t } = useLocalization();
  const { closeBottomSheet } = useBottomSheet();
  const { closeBottomSheet: closeStackedSheet } = useStackedBottomSheet();
  const [isProcessing, setIsProcessing] = useState(false);
  const isOpen = useIsShown();

  const collect = async () => {
    const session = currentSession();
    const result = await callback();
    if (result && !result.success) throw result.error;
    // What has changed was read again in the meantime.
    assertSession(session);
    if (isOpen()) onCollected();
    else showSuccessToast(t('collectableCollection.collected', { name: item.name }));
  };

  const process = async () => {
    setIsProcessing(true);
    withdrawFailure(FAILURE);
    const [outcome] = await Promise.allSettled([collect(), wait(MIN_PROCESSING_MS)]);
    setIsProcessing(false);
    if (outcome.status === 'rejected' && isUntold(outcome.reason)) return;
    if (isOpen()) {
      closeStackedSheet();
      closeBottomSheet();
    }
    if (outcome.status === 'fulfilled') return;
    const { reason: error } = outcome;
    reportFailure(FAILURE, { error }, t(toFailureText(error)));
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
