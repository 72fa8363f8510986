import { useState } from 'react';

import { GetItemSupportersDocument, ItemSupporterSort } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { operationKey } from '#/core/query/queryKeys';
import { usePagedList } from '#/hooks/lists/usePagedList';
import { transformPaginatedItemSupporter, type SupportersPage } from '#/transformers/item/supporter';
import { DEFAULT_TAKE_LIST, getNextSkipParam } from '#/transformers/paging/paging';

const sortOptions = { top: ItemSupporterSort.CreditsDesc, newest: ItemSupporterSort.CollectedAtDesc };

/** Who has collected a release, page by page, in the order that the caller can choose. */
export function useGetItemSupporters({ itemId, itemReleaseId }: { itemId: number; itemReleaseId?: number }) {
  const [sort, setSorting] = useState<ItemSupporterSort>(sortOptions.top);
  const { data, ...query } = usePagedList<SupportersPage>({
    queryKey: operationKey('GetItemSupporters', { itemId, itemReleaseId, sort }),
    async fetchPage(skip) {
      const variables = { itemId, itemReleaseId, sort, take: DEFAULT_TAKE_LIST, skip };
      const { itemSupporters } = await obluneFetch(GetItemSupportersDocument, variables)();
      return transformPaginatedItemSupporter(itemSupporters);
    },
    getNextSkip: getNextSkipParam,
    complaint: 'Error fetching item supporters',
    enabled: itemId > 0,
  });

  const first = data?.pages[0];
  return {
    ...query,
    data: data?.pages.flatMap((page) => page.data) ?? [],
    total: first?.total ?? 0,
    firstSupporter: first?.first ?? null,
    topSupporter: first?.top ?? null,
    sort,
    setSorting,
    sortOptions,
  };
}
