import {
  ProductActivateAction,
  type AccountProductBlastFragment,
  type AccountProductVuvivFragment,
  type TimePeriod,
} from '#/api/oblune/graphql/generated';
import { formatSecondsAsXmin } from '#/transformers/formatting/moments';

const AccountProductType = {
  AccountProductVuviv: 'AccountProductVuviv',
  AccountProductBlast: 'AccountProductBlast',
} as const;

/** How a product can be started now: free, for credits, or not at all. */
export const AccountProductActivateAction = ProductActivateAction;
export type AccountProductActivateAction = ProductActivateAction;

/** The backend's answer to a Blast whose message isn't allowed. */
export const BLAST_CONTENT_MODERATION_ERROR_CODE = 'CONTENT_MODERATION_FAILED';

/** In credits, by the text of each option, in the order in which they are offered. */
export type ProductPrices = Readonly<Record<string, number>>;

interface AccountProduct {
  /** Missing where this version doesn't know the backend's word; nothing can be started then. */
  action?: AccountProductActivateAction;
  /** The free starts that are left in this period. */
  remainingActivations: number;
  prices: ProductPrices;
  lowestPrice?: number;
}

interface Allowance {
  allowance: number;
  nextRefreshDate?: Date;
  periodicity: TimePeriod;
}

/** One message to many people. */
export interface BlastProduct extends AccountProduct {
  type: typeof AccountProductType.AccountProductBlast;
  settings: Allowance & { recipients: number };
}

/** A while in which the profile comes first in others' decks. */
export interface VuvivProduct extends AccountProduct {
  type: typeof AccountProductType.AccountProductVuviv;
  startsAtDate?: Date;
  endsAtDate?: Date;
  /** Of the one that runs or has run last, in seconds. */
  fullDuration?: number;
  refresh: Allowance & { formattedDuration: string };
  formattedDurationAtLowestPrice?: string;
}

const toDate = (text: string | null | undefined) => (text ? new Date(text) : undefined);

const lowestOf = (values: number[]) => (values.length > 0 ? Math.min(...values) : undefined);

const transformCommonFields = (
  product: AccountProductBlastFragment | AccountProductVuvivFragment,
  prices: [option: string, price: number][],
): AccountProduct => ({
  action: Object.hasOwn(ProductActivateAction, product.action) ? product.action : undefined,
  remainingActivations: product.remainingActivations,
  prices: Object.fromEntries(prices),
  lowestPrice: lowestOf(prices.map(([, price]) => price)),
});

/** Its prices stand in ascending order: keys that are whole numbers always do. */
export const transformAccountProductBlast = (
  product: AccountProductBlastFragment | null | undefined,
): BlastProduct | undefined =>
  product
    ? {
        ...transformCommonFields(
          product,
          product.prices.map(({ recipients, price }) => [String(recipients), price]),
        ),
        type: AccountProductType.AccountProductBlast,
        settings: {
          allowance: product.settings.allowance,
          nextRefreshDate: toDate(product.settings.nextRefresh),
          periodicity: product.settings.periodicity,
          recipients: product.settings.recipients,
        },
      }
    : undefined;

export function transformAccountProductVuviv(
  product: AccountProductVuvivFragment | null | undefined,
): VuvivProduct | undefined {
  if (!product) return undefined;

  const startsAtDate = toDate(product.startsAt);
  const endsAtDate = toDate(product.endsAt);
  const shortestDuration = lowestOf(product.prices.map(({ durationInSeconds }) => durationInSeconds));
  return {
    ...transformCommonFields(
      product,
      product.prices.map(({ durationInSeconds, price }) => [`${durationInSeconds / 60}m`, price]),
    ),
    type: AccountProductType.AccountProductVuviv,
    startsAtDate,
    endsAtDate,
    fullDuration:
      startsAtDate && endsAtDate
        ? Math.trunc((endsAtDate.getTime() - startsAtDate.getTime()) / 1000)
        : undefined,
    refresh: {
      allowance: product.refresh.allowance,
      nextRefreshDate: toDate(product.refresh.nextRefresh),
      periodicity: product.refresh.periodicity,
      formattedDuration: formatSecondsAsXmin(product.refresh.durationInSeconds),
    },
    formattedDurationAtLowestPrice:
      shortestDuration === undefined ? undefined : formatSecondsAsXmin(shortestDuration),
  };
}
