import {
  GetItemDocument,
  useGetItemByItemIdQuery,
  useGetItemQuery,
  type GetItemQuery,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { queryClient } from '#/core/query/queryClient';
import { transformAnyItem, transformItemIncludingRelations } from '#/transformers/item/transformItem';

interface ItemIds {
  itemId?: number;
  itemReleaseId?: number;
}

const isId = (id: number | undefined): id is number => !!id && id > 0;

/** The answer's track or album; null when it has neither. */
const toItem = ({ item }: Pick<GetItemQuery, 'item'>) => (item && transformAnyItem(item)) ?? null;

export function useGetItem({ itemId, itemReleaseId }: ItemIds) {
  const { data, isFetching } = useGetItemQuery(
    { id: itemId ?? 0, itemReleaseId, withRelations: false },
    { enabled: isId(itemId) && isId(itemReleaseId) },
  );
  return { item: data && toItem(data), isLoading: isFetching };
}

/** For callers that know no release; the backend chooses one. */
export function useGetItemByItemId({ itemId }: { itemId?: number }, { enabled = true } = {}) {
  const { data, isFetching } = useGetItemByItemIdQuery(
    { id: itemId ?? 0, withRelations: false },
    { enabled: enabled && isId(itemId) },
  );
  return { item: data && toItem(data), isLoading: isFetching };
}

/** A release with the albums that it is on and the tracks that are on it; null when there is none. */
export function useGetItemIncludingRelations({ itemId, itemReleaseId }: ItemIds) {
  const variables = {
    id: itemId ?? 0,
    ...(isId(itemReleaseId) && { itemReleaseId }),
    withRelations: true,
  };
  const query = useGetItemQuery(variables, { enabled: isId(itemId) });
  return { ...query, item: query.data ? transformItemIncludingRelations(query.data.item) : null };
}

async function getItemById({ itemId, itemReleaseId }: ItemIds) {
  if (!itemId || !itemReleaseId) {
    LoggerService.warn('getItemById called without required item identity');
    throw new Error('itemId and itemReleaseId are required');
  }
  const variables = { id: itemId, itemReleaseId, withRelations: false };
  try {
    const answer = await queryClient.fetchQuery({
      queryKey: useGetItemQuery.getKey(variables),
      queryFn: obluneFetch<GetItemQuery>(GetItemDocument, variables),
      // Cached data will do, however old it is.
      staleTime: Infinity,
      // Offline, the request would wait, and play long after the tap.
      networkMode: 'always',
    });
    return toItem(answer);
  } catch (error) {
    LoggerService.warn('Error getting item by id', { error });
    throw error;
  }
}

const lookup = { getItemById };
export const useLazyGetItemById = () => lookup;
