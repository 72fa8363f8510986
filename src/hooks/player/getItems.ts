import { GetItemsDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { transformAnyItems } from '#/transformers/item/transformItem';

/** Tracks and albums by their ids; none when they can't be loaded. */
export async function getItems(itemIds: number[]) {
  try {
    const { items } = await obluneFetch(GetItemsDocument, { itemId: itemIds })();
    return transformAnyItems(items);
  } catch (error) {
    LoggerService.warn('[getItems] Failed to fetch items', { itemIds, error });
    return [];
  }
}
