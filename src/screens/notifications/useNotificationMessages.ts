import { useQuery, type InfiniteData } from '@tanstack/react-query';

import {
  GetPaginatedProfileMessageDocument,
  NotificationMessageAge,
  type GetPaginatedProfileMessageQuery,
  type GetPaginatedProfileMessageQueryVariables,
  type MessageFragment,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { queryClient } from '#/core/query/queryClient';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { usePages } from '#/hooks/lists/usePages';
import { usePullToRefresh } from '#/hooks/lists/usePullToRefresh';
import { useActiveProfileId } from '#/hooks/user/useUser';

const RECENT_TAKE = 300;
const OLD_TAKE = 20;
const RECENT_PERIODS = [
  NotificationMessageAge.New,
  NotificationMessageAge.SevenDays,
  NotificationMessageAge.ThirtyDays,
];

async function readMessages(variables: GetPaginatedProfileMessageQueryVariables) {
  const read = obluneFetch<GetPaginatedProfileMessageQuery>(GetPaginatedProfileMessageDocument, variables);
  const { messages } = await read();
  // Rejected, because a cached missing list would break the screen again at each try.
  if (!messages) throw new Error('The messages are missing in the answer');
  return messages;
}

/**
 * The periods are fetched at different moments, and a message may move to an older one in between. It is
 * shown in the newest.
 */
function eachOnce(sections: MessageFragment[][]) {
  const seen = new Set<number>();
  return sections.map((messages) =>
    messages.filter(({ id }) => {
      const isNew = !seen.has(id);
      seen.add(id);
      return isNew;
    }),
  );
}

type Pages = InfiniteData<MessageFragment[], number | undefined>;

/** Later pages stay as long as the first one ends where it did, which keeps the scroll position. */
const replaceFirstPage =
  (first: MessageFragment[]) =>
  (before?: Pages): Pages =>
    before && before.pages[0]?.at(-1)?.id === first.at(-1)?.id
      ? { ...before, pages: [first, ...before.pages.slice(1)] }
      : { pages: [first], pageParams: [undefined] };

/** The person's messages by age. The recent ones come whole, the older ones page by page. */
export function useNotificationMessages() {
  const profileId = useActiveProfileId() ?? 0;
  const enabled = profileId !== 0;
  const oldKey = [InvalidateQueryKeys.OldNotificationMessages, { profileId }];

  const recent = useQuery({
    queryKey: [InvalidateQueryKeys.InitialNotificationMessages, { profileId }],
    enabled,
    queryFn: async () => {
      const [old, ...ages] = await Promise.all([
        readMessages({ profileId, period: NotificationMessageAge.Old, take: OLD_TAKE }),
        ...RECENT_PERIODS.map((period) => readMessages({ profileId, period, take: RECENT_TAKE })),
      ]);
      queryClient.setQueryData(oldKey, replaceFirstPage(old));
      return ages;
    },
  });

  // Its first page comes with the recent messages.
  const older = usePages({
    queryKey: oldKey,
    enabled: false,
    queryFn: ({ pageParam }) =>
      readMessages({ profileId, period: NotificationMessageAge.Old, take: OLD_TAKE, cursor: pageParam }),
    initialPageParam: undefined as number | undefined,
    getNextPageParam: (lastPage) => lastPage.at(-1)?.id,
  });

  const pull = usePullToRefresh(recent);

  const [fresh = [], sevenDays = [], thirtyDays = [], old = []] = eachOnce([
    ...(recent.data ?? [[], [], []]),
    older.data?.pages.flat() ?? [],
  ]);
  return {
    sections: { new: fresh, sevenDays, thirtyDays, older: old },
    pull,
    ...recent,
    hasNextPage: older.hasNextPage,
    isFetching: older.isFetching,
    isFetchingNextPage: older.isFetchingNextPage,
    isFetchNextPageError: older.isFetchNextPageError,
    fetchNextPage: older.fetchNextPage,
  };
}
