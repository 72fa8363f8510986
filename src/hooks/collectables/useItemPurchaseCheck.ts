import {
  CheckCollectableStatus,
  ClaimFreeItemDocument,
  PurchaseItemReleaseDocument,
  useCheckProfileItemQuery,
  type ClaimItemReleaseInput,
  type PurchaseItemReleaseInput,
} from '#/api/oblune/graphql/generated';
import { LoggerService } from '#/core/logger/LoggerService';
import { queryClient } from '#/core/query/queryClient';
import { InvalidateQueryKeys, operationKey } from '#/core/query/queryKeys';
import { useBalance } from '#/hooks/credits/useBalance';
import { useInvalidateQueriesItemPurchased } from '#/hooks/invalidation/useInvalidations';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { playWholeTracks } from '#/hooks/player/playWholeTracks';
import { useChange } from '#/hooks/query/useChange';
import { useReadState } from '#/hooks/query/useReadState';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { endDoubt, operation } from '#/services/changes/change';
import { isAlbumItem } from '#/transformers/item/itemTypes';
import { transformCheckProfileItem, UNKNOWN_PURCHASE_STATE } from '#/transformers/item/purchaseState';
import { wait } from '#/utils/wait';
import { useGetItemIncludingRelations } from './useGetItem';

interface Release {
  itemId: number;
  itemReleaseId: number;
}

export type PurchaseResult =
  /** The release that was bought; of an album with several artworks the chosen one. */
  { success: true; itemReleaseId: number } | { success: false; reason: string; error: unknown };

type Payment = Pick<PurchaseItemReleaseInput, 'itemReleaseId' | 'originGrid' | 'creditAmount'>;
type Claim = Pick<ClaimItemReleaseInput, 'itemReleaseId' | 'gridId'>;

const { Available, SupportMore, FreeVinyl, Collected } = CheckCollectableStatus;

/** Nobody should wait for a payment for ever; the state tells afterwards what has become of it. */
const IN_TIME = { timeout: 30_000 };
const REFRESH_WITHIN_MS = 5000;

/** What is cached of a collected track plays as a preview only, on others' walls too. */
const DEPENDENT = [
  'CheckProfileItem',
  'GetItem',
  'GetItemSupporters',
  'GetGrid',
  'GetPublicProfilePage',
  InvalidateQueryKeys.GetOwnedPaginatedItems,
];

/** How the active profile stands with a release, and the two ways to collect it. */
export function useItemPurchaseCheck({ itemId, itemReleaseId }: Release) {
  const { t } = useLocalization();
  const profileId = useActiveProfileId() ?? 0;
  const { totalBalance, isLoaded: isBalanceLoaded, refreshBalances } = useBalance();
  const invalidatePurchased = useInvalidateQueriesItemPurchased();
  const { item } = useGetItemIncludingRelations({ itemId, itemReleaseId });
  const check = useCheckProfileItemQuery(
    { itemId, itemReleaseId },
    { enabled: itemId > 0, select: transformCheckProfileItem },
  );
  const state = check.data ?? UNKNOWN_PURCHASE_STATE;
  const readState = useReadState(check);

  const toPurchase = (payment: Payment) => ({
    of: `item ${itemId}`,
    ...operation(PurchaseItemReleaseDocument, { input: { ...payment, profileId, itemId } }, IN_TIME),
    failure: null,
  });
  const [buyRelease, isBuying] = useChange(toPurchase);
  const [claimRelease, isClaiming] = useChange((claim: Claim) => ({
    of: `item ${itemId}`,
    ...operation(ClaimFreeItemDocument, { input: { itemId, profileId, ...claim } }, IN_TIME),
    failure: null,
  }));

  /** Resolves to how the profile stands now, unless that takes too long. */
  const refreshAfterCheckout = async () => {
    invalidatePurchased({ profileId, itemId, itemReleaseId });
    DEPENDENT.forEach((name) => void queryClient.invalidateQueries({ queryKey: operationKey(name) }));
    const trackIds = isAlbumItem(item) ? item.tracks.map((track) => track.itemId) : [itemId];
    const refreshed = Promise.all([
      check.refetch(),
      playWholeTracks(trackIds).catch((error: unknown) =>
        LoggerService.warn('[ItemPurchaseCheck] The player keeps the preview', { error }),
      ),
      refreshBalances(),
    ]);
    const [now] = (await Promise.race([refreshed, wait(REFRESH_WITHIN_MS)])) ?? [];
    return now?.data;
  };

  /** Rejects when the release wasn't collected. Whatever depends on it has been read again by then. */
  const finish = async (collecting: Promise<unknown>) => {
    const [outcome] = await Promise.allSettled([collecting]);
    const now = await refreshAfterCheckout();
    if (outcome.status === 'fulfilled') return;
    // Only the answer was lost: whoever is told to try again would pay twice.
    const isCollected =
      now &&
      (now.amountSpent > state.amountSpent || (now.status === Collected && state.status !== Collected));
    if (!isCollected) throw outcome.reason;
  };

  return {
    ...state,
    isLoading: readState === 'waiting',
    /** Nothing is known, which is also the case offline. */
    isError: itemId > 0 && readState === 'failed',
    retry: check.refetch,
    isRetrying: check.isFetching,
    balance: totalBalance,
    isBalanceLoaded,
    isProcessing: isBuying || isClaiming,
    /** What the sheets list: an album's tracks, or the track itself. */
    tracks: isAlbumItem(item) ? item.tracks.map(({ name }) => name) : item ? [item.name] : [],

    /** Never rejects: a payment that failed is a result too. */
    pay(payment: Payment): Promise<PurchaseResult> {
      const isOnSale = state.status === Available || state.status === SupportMore;
      const buying = isOnSale
        ? buyRelease(payment)
        : Promise.reject(new Error(t('purchase.error.notAvailable')));
      return finish(buying).then(
        () => {
          endDoubt(toPurchase(payment));
          return { success: true, itemReleaseId: payment.itemReleaseId };
        },
        (error: Error) => ({ success: false, reason: error.message || t('purchase.error.unknown'), error }),
      );
    },

    /** Rejects when the backend refuses. */
    claim: (claim: Claim) => finish(Promise.resolve(state.status === FreeVinyl && claimRelease(claim))),
  };
}
