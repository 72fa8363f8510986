import { useRef } from 'react';

import {
  CheckCollectableStatus,
  CheckProfileItemDocument,
  ClaimFreeItemDocument,
  PurchaseItemReleaseDocument,
  useCheckProfileItemQuery,
  type CheckProfileItemQuery,
  type ClaimItemReleaseInput,
  type PurchaseItemReleaseInput,
} from '#/api/oblune/graphql/generated';
import { ObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { obluneFetch, type RequestOptions } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { queryClient } from '#/core/query/queryClient';
import { InvalidateQueryKeys, operationKey } from '#/core/query/queryKeys';
import { patchQueries, type CachePatch } from '#/core/query/showChange';
import { isUntold } from '#/core/session/currentSession';
import { useBalance } from '#/hooks/credits/useBalance';
import { useInvalidateQueriesItemPurchased } from '#/hooks/invalidation/useInvalidations';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { playWholeTracks } from '#/hooks/player/playWholeTracks';
import { useUnderWay } from '#/hooks/query/useChange';
import { useReadState } from '#/hooks/query/useReadState';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { rememberPlace } from '#/navigation/rememberPlace';
import { change, operation } from '#/services/changes/change';
import { isAlbumItem } from '#/transformers/item/itemTypes';
import { transformCheckProfileItem, UNKNOWN_PURCHASE_STATE } from '#/transformers/item/purchaseState';
import { answerWithin } from '#/utils/answerWithin';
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

/** How a release stands once somebody has it. */
const ONCE_HELD: Partial<Record<CheckCollectableStatus, CheckCollectableStatus>> = {
  [Available]: SupportMore,
  [FreeVinyl]: Collected,
};

/** Until it has been read again, it would still be on sale, and might be paid a second time. */
const hold = (itemId: number, paid = 0): CachePatch<CheckProfileItemQuery> => ({
  key: operationKey('CheckProfileItem', { itemId }),
  update: ({ checkProfileItem: { status, amountSpent, ...rest } }) => ({
    checkProfileItem: {
      ...rest,
      status: ONCE_HELD[status] ?? status,
      amountSpent: Math.max(amountSpent, paid),
    },
  }),
});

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
  InvalidateQueryKeys.GetPublicProfileArtistSupporters,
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
  const trackIds = isAlbumItem(item) ? item.tracks.map((track) => track.itemId) : [itemId];
  const readState = useReadState(check);

  const of = `item ${itemId}`;
  const underWay = useUnderWay(of);

  /** When the first try began, and what had been paid by then: more than that is its payment. */
  const firstTry = useRef<{ paidBefore: number; at: number }>(undefined);

  /** Nothing is paid twice, whatever becomes of the answer. What depends on it has been read again by then. */
  async function collect({ input, send }: ReturnType<typeof operation>, amount = 0) {
    const { paidBefore, at } = (firstTry.current ??= { paidBefore: state.amountSpent, at: Date.now() });
    let isGivenUp = false;
    try {
      const paid = await change({
        of,
        input: { ...input, paidBefore },
        send: (request) => send(request).then(() => paidBefore + amount),
        onlyByPress: true,
        // It may show as bought only because an earlier try has paid for it since.
        paysFor: state.status === FreeVinyl ? undefined : of,
        isStillThere: rememberPlace(),
        async findOut({ session }: RequestOptions, since) {
          if (state.status === SupportMore && since < at)
            throw new Error('It may be in what was paid before');
          const now = await obluneFetch(CheckProfileItemDocument, { itemId, itemReleaseId }, { session })();
          const { amountSpent, status } = now.checkProfileItem;
          const isMade = amountSpent > paidBefore || (status === Collected && state.status !== Collected);
          return isMade ? amountSpent : undefined;
        },
        failure: null,
      });
      firstTry.current = undefined;
      patchQueries([hold(itemId, paid), ...trackIds.map((id) => hold(id))]);
    } catch (error) {
      // Whoever has given it up sees on the sheet how it stands, and decides anew.
      isGivenUp = isUntold(error);
      if (isGivenUp) firstTry.current = undefined;
      throw error;
    } finally {
      const refreshed = refreshAfterCheckout();
      if (!isGivenUp) await refreshed;
    }
  }

  const refreshAfterCheckout = async () => {
    invalidatePurchased({ profileId, itemId, itemReleaseId });
    DEPENDENT.forEach((name) => void queryClient.invalidateQueries({ queryKey: operationKey(name) }));
    const refreshed = Promise.all([
      check.refetch(),
      playWholeTracks(trackIds).catch((error: unknown) =>
        LoggerService.warn('[ItemPurchaseCheck] The player keeps the preview', { error }),
      ),
      refreshBalances(),
    ]);
    await answerWithin(REFRESH_WITHIN_MS, refreshed);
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
    isProcessing: underWay !== undefined,
    /** Nobody knows yet whether it has been paid. */
    isUnclear: underWay === 'unclear',
    /** What the sheets list: an album's tracks, or the track itself. */
    tracks: isAlbumItem(item) ? item.tracks.map(({ name }) => name) : item ? [item.name] : [],

    /** Never rejects: a payment that failed is a result too. */
    async pay(payment: Payment): Promise<PurchaseResult> {
      try {
        if (state.status !== Available && state.status !== SupportMore)
          throw new ObluneHttpError({ message: t('purchase.error.notAvailable') });
        const input = { ...payment, profileId, itemId };
        await collect(operation(PurchaseItemReleaseDocument, { input }, IN_TIME), payment.creditAmount);
        return { success: true, itemReleaseId: payment.itemReleaseId };
      } catch (error) {
        return { success: false, reason: (error as Error).message || t('purchase.error.unknown'), error };
      }
    },

    /** Rejects when the release wasn't claimed. */
    async claim(claim: Claim) {
      if (state.status === Collected || state.status === SupportMore) return;
      if (state.status !== FreeVinyl)
        throw new ObluneHttpError({ message: t('purchase.error.notAvailable') });
      const input = { itemId, profileId, ...claim };
      await collect(operation(ClaimFreeItemDocument, { input }, IN_TIME));
    },
  };
}
