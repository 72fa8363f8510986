import {
  CheckCollectableStatus,
  type CheckProfileItemQuery,
  type PriceOptionType,
  type PurchaseItemOptionFragment,
  type StreamingProvider,
} from '#/api/oblune/graphql/generated';
import { transformItemSupporter, type Supporter } from './supporter';

/** One release that can be collected; an album may have several, each with its own artwork. */
export interface PurchaseOption {
  itemReleaseId: number;
  artwork: string;
  provider: StreamingProvider;
  price: number;
  /** The first is the least that can be paid. */
  priceOptions: { price: number; type: PriceOptionType }[];
  tierThresholds: { startAmount: number; tier: number }[];
}

/** How the user stands with a release. */
interface PurchaseState {
  /** In credits, so far. */
  amountSpent: number;
  status: CheckCollectableStatus;
  options: PurchaseOption[];
  topSupporter: Supporter | null;
  /** Nobody has collected it yet. */
  isFirstSupporter: boolean;
  isTopSupporter: boolean;
}

/** Used for an unknown state: nothing can be bought. */
export const UNKNOWN_PURCHASE_STATE: PurchaseState = {
  amountSpent: 0,
  status: CheckCollectableStatus.Unavailable,
  options: [],
  topSupporter: null,
  isFirstSupporter: false,
  isTopSupporter: false,
};

const transformPurchaseOptions = (option: PurchaseItemOptionFragment): PurchaseOption => ({
  itemReleaseId: option.itemReleaseId,
  artwork: option.artworkUrl,
  provider: option.provider,
  price: option.price,
  priceOptions: option.priceOptions.map(({ amount, type }) => ({ price: amount, type })),
  tierThresholds: option.tierThresholds.map(({ startAmount, tier }) => ({ startAmount, tier })),
});

export function transformCheckProfileItem({ checkProfileItem }: CheckProfileItemQuery): PurchaseState {
  const { amountSpent, status, options } = checkProfileItem;
  const topSupporter = checkProfileItem.topSupporter
    ? transformItemSupporter(checkProfileItem.topSupporter)
    : null;
  return {
    amountSpent,
    status,
    options: options.map(transformPurchaseOptions),
    topSupporter,
    isFirstSupporter: topSupporter === null,
    isTopSupporter: topSupporter !== null && amountSpent > 0 && amountSpent >= topSupporter.amountSpent,
  };
}
