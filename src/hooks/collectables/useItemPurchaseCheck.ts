import { useMutation } from '@tanstack/react-query';

import {
  CheckCollectableStatus,
  ClaimFreeItemDocument,
  PurchaseItemReleaseDocument,
  useCheckProfileItemQuery,
  type ClaimItemReleaseInput,
  type PurchaseItemReleaseInput,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { InvalidateQueryKeys, operationKey } from '#/core/query/queryKeys';
import { useBalance } from '#/hooks/credits/useBalance';
import { useInvalidateQueriesItemPurchased } from '#/hooks/invalidation/useInvalidations';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useAppQueryClient } from '#/hooks/query/useAppQueryClient';
import { createSendOnce } from '#/hooks/query/useSendOnce';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { isAlbumItem } from '#/transformers/item/itemTypes';
import { transformCheckProfileItem, UNKNOWN_PURCHASE_STATE } from '#/transformers/item/purchaseState';
import { wait } from '#/utils/wait';
import { playFullTrack } from './playFullTrack';
import { useGetItemIncludingRelations } from './useGetItem';

interface Release {
  itemId: number;
  itemReleaseId: number;
}

export type PurchaseResult =
  /** The release that was bought; of an album with several artworks the chosen one. */
  { success: true; itemReleaseId: number } | { success: false; reason: string; error?: unknown };

type Payment = Pick<PurchaseItemReleaseInput, 'itemReleaseId' | 'originGrid' | 'creditAmount'>;
type Claim = Pick<ClaimItemReleaseInput, 'itemReleaseId' | 'gridId'>;

/** Nobody should wait for a payment for ever; the state tells afterwards what has become of it. */
const TIMEOUT_MS = 30_000;
const REFRESH_WITHIN_MS = 5000;

/** The sheet closes after a failure, and whoever opens it again must not pay twice. */
const payOnce = createSendOnce();

/** How the active profile stands with a release, and the two ways to collect it. */
export function useItemPurchaseCheck({ itemId, itemReleaseId }: Release) {
  const { t } = useLocalization();
  const client = useAppQueryClient();
  const profileId = useActiveProfileId();
  const { totalBalance, isLoaded: isBalanceLoaded, refreshBalances } = useBalance();
  const invalidatePurchased = useInvalidateQueriesItemPurchased();
  const { item } = useGetItemIncludingRelations({ itemId, itemReleaseId });
  const check = useCheckProfileItemQuery(
    { itemId, itemReleaseId },
    { enabled: itemId > 0, select: transformCheckProfileItem },
  );
  const state = check.data ?? UNKNOWN_PURCHASE_STATE;

  const purchase = useMutation({
    mutationKey: ['PurchaseItemRelease'],
    mutationFn: (payment: Payment) => {
      const input = { ...payment, profileId: profileId!, itemId };
      // What was spent before tells a further payment from a repeated one.
      return payOnce({ input, spent: state.amountSpent }, (requestId) =>
        obluneFetch(PurchaseItemReleaseDocument, { input }, { timeout: TIMEOUT_MS, requestId })(),
      );
    },
  });
  const claiming = useMutation({
    mutationKey: ['ClaimFreeItem'],
    mutationFn: (input: Claim) =>
      obluneFetch(
        ClaimFreeItemDocument,
        { input: { itemId, profileId: profileId!, ...input } },
        { timeout: TIMEOUT_MS },
      )(),
  });

  /** Resolves to how the profile stands now, unless that takes too long. */
  const refreshAfterCheckout = async () => {
    invalidatePurchased({ profileId: profileId!, itemId, itemReleaseId });
    void client?.invalidateQueries({ queryKey: operationKey('GetItemSupporters', { itemId }) });
    // What was cached before plays as a preview only.
    void client?.invalidateQueries({ queryKey: operationKey('GetItem') });
    void client?.invalidateQueries({ queryKey: [InvalidateQueryKeys.GetOwnedPaginatedItems] });
    const refreshed = Promise.all([
      check.refetch(),
      playFullTrack({ itemId, itemReleaseId }).catch((error: unknown) =>
        LoggerService.warn('[ItemPurchaseCheck] The player keeps the preview', { error }),
      ),
      refreshBalances(),
    ]);
    const [now] = (await Promise.race([refreshed, wait(REFRESH_WITHIN_MS)])) ?? [];
    return now?.data;
  };

  const buy = async (payment: Payment): Promise<PurchaseResult> => {
    const isOnSale =
      state.status === CheckCollectableStatus.Available ||
      state.status === CheckCollectableStatus.SupportMore;
    if (!isOnSale) return { success: false, reason: t('purchase.error.notAvailable') };
    try {
      const answer = await purchase.mutateAsync(payment);
      if (!answer.purchaseItemRelease) return { success: false, reason: t('purchase.error.unknown') };
      return { success: true, itemReleaseId: payment.itemReleaseId };
    } catch (error) {
      LoggerService.error('[ItemPurchaseCheck] A purchase failed', { error, itemReleaseId });
      return { success: false, reason: (error as Error).message || t('purchase.error.unknown'), error };
    }
  };

  return {
    ...state,
    isLoading: check.isFetching && !check.data,
    /** Nothing is known, which is also the case offline. */
    isError: itemId > 0 && !check.isFetching && !check.data,
    retry: check.refetch,
    balance: totalBalance,
    isBalanceLoaded,
    isProcessing: purchase.isPending || claiming.isPending,
    /** What the sheets list: an album's tracks, or the track itself. */
    tracks: isAlbumItem(item) ? item.tracks.map(({ name }) => name) : item ? [item.name] : [],

    /** Never rejects: a payment that failed is a result too. */
    async pay(payment: Payment): Promise<PurchaseResult> {
      const result = await buy(payment);
      const now = await refreshAfterCheckout();
      // Only the answer was lost: whoever is told to try again would pay twice.
      const isPaid = !!now && now.amountSpent > state.amountSpent;
      return isPaid ? { success: true, itemReleaseId: payment.itemReleaseId } : result;
    },

    /** Rejects when the backend refuses. */
    async claim(input: Claim) {
      const isFree = state.status === CheckCollectableStatus.FreeVinyl;
      const [outcome] = await Promise.allSettled([isFree && claiming.mutateAsync(input)]);
      const now = await refreshAfterCheckout();
      const isCollected = now?.status === CheckCollectableStatus.Collected;
      if (outcome.status === 'rejected' && !isCollected) throw outcome.reason;
    },
  };
}
