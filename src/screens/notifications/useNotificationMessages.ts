import { useQuery } from '@tanstack/react-query';

import {
  GetPaginatedProfileMessageDocument,
  NotificationMessageAge,
  type GetPaginatedProfileMessageQuery,
  type GetPaginatedProfileMessageQueryVariables,
  type MessageFragment,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { usePages } from '#/hooks/lists/usePages';
import { usePullToRefresh } from '#/hooks/lists/usePullToRefresh';
import { useNotificationContext } from '#/hooks/notifications/useNotificationContext';
import { useActiveProfileId } from '#/hooks/user/useUser';

const RECENT_TAKE = 300;
const PAGE_TAKE = 20;
const { New, SevenDays, ThirtyDays, Old } = NotificationMessageAge;
const PERIODS = [New, SevenDays, ThirtyDays, Old];

/** Messages of one period, the newest first. */
interface Stretch {
  period: NotificationMessageAge;
  messages: MessageFragment[];
}

async function readMessages(variables: GetPaginatedProfileMessageQueryVariables) {
  const read = obluneFetch<GetPaginatedProfileMessageQuery>(GetPaginatedProfileMessageDocument, variables);
  const { messages } = await read();
  // Rejected, because a cached missing list would break the screen again at each try.
  if (!messages) throw new Error('The messages are missing in the answer');
  return messages;
}

/** Every period at once. What follows one with more than that is read after its rest. */
async function readFirst(profileId: number) {
  const stretches = await Promise.all(
    PERIODS.map(async (period): Promise<Stretch> => {
      const take = period === Old ? PAGE_TAKE : RECENT_TAKE;
      return { period, messages: await readMessages({ profileId, period, take }) };
    }),
  );
  const last = stretches.findIndex(({ messages }) => messages.length === RECENT_TAKE);
  return stretches.slice(0, last < 0 ? undefined : last + 1);
}

interface Place {
  period: NotificationMessageAge;
  cursor: number;
}

/** Whether more follows is known once it has been asked for. */
function endOf(stretches: Stretch[] = []): Place | undefined {
  const { period, messages = [] } = stretches.at(-1) ?? {};
  const cursor = messages.at(-1)?.id;
  return period && cursor ? { period, cursor } : undefined;
}

/** The next messages of the same period or, after its end, of the next one that holds any. */
async function readOn(profileId: number, { period, cursor }: Place): Promise<Stretch[]> {
  for (const next of PERIODS.slice(PERIODS.indexOf(period))) {
    const messages = await readMessages({ profileId, period: next, take: PAGE_TAKE, cursor });
    if (messages.length > 0) return [{ period: next, messages }];
  }
  return [];
}

/**
 * The periods are fetched at different moments, and a message may move to an older one in between. It is
 * shown in the newest.
 */
function byPeriod(stretches: Stretch[]) {
  const seen = new Set<number>();
  return PERIODS.map((period) =>
    stretches
      .flatMap((stretch) => (stretch.period === period ? stretch.messages : []))
      .filter(({ id }) => {
        const isNew = !seen.has(id);
        seen.add(id);
        return isNew;
      }),
  );
}

/** The person's messages by age, which are read on as one scrolls. */
export function useNotificationMessages() {
  const profileId = useActiveProfileId() ?? 0;
  const { hasUnseenNotification } = useNotificationContext();
  const recent = useQuery({
    queryKey: [InvalidateQueryKeys.InitialNotificationMessages, { profileId }],
    enabled: profileId !== 0,
    // What is new is read by the visit, and each reading would age it.
    refetchOnMount: !hasUnseenNotification,
    // Nothing waits for a connection, to be read after the person has left.
    networkMode: 'always',
    refetchOnReconnect: ({ state }) => state.data === undefined,
    queryFn: () => readFirst(profileId),
  });

  // They stay as long as the recent ones end where they did, which keeps the scroll position.
  const further = usePages({
    queryKey: [InvalidateQueryKeys.OldNotificationMessages, { profileId, after: endOf(recent.data) }],
    enabled: false,
    initialData: recent.data && { pages: [recent.data], pageParams: [undefined] },
    queryFn: ({ pageParam }) => readOn(profileId, pageParam!),
    initialPageParam: undefined as Place | undefined,
    getNextPageParam: endOf,
  });

  const pull = usePullToRefresh(recent);

  const [fresh = [], sevenDays = [], thirtyDays = [], older = []] = byPeriod([
    ...(recent.data ?? []),
    ...(further.data?.pages.slice(1).flat() ?? []),
  ]);
  return {
    sections: { new: fresh, sevenDays, thirtyDays, older },
    pull,
    ...recent,
    hasNextPage: further.hasNextPage,
    isFetching: further.isFetching,
    isFetchingNextPage: further.isFetchingNextPage,
    isFetchNextPageError: further.isFetchNextPageError,
    fetchNextPage: further.fetchNextPage,
  };
}
