import { useInfiniteQuery } from '@tanstack/react-query';

import { useChannelState } from '#/hooks/chats/useChannelState';
import { useChatChannel } from '#/hooks/chats/useChatChannel';
import { usePullToRefresh } from '#/hooks/lists/usePullToRefresh';
import { GetStreamClient } from '#/services/chats/GetStreamClient';
import { waitForConnection } from '#/services/chats/waitForConnection';
import { getStreamChannelTypeFromChannelId } from '#/transformers/chat-channel/channelKinds';
import { wait } from '#/utils/wait';

const PAGE_SIZE = 15;
const LEAST_REFRESH_MS = 500;

/** The members of a channel, the newest first. */
export function useGetChannelMembers({ channelId }: { channelId: string }) {
  const { chat } = GetStreamClient;
  const channel = useChatChannel(channelId);
  const membersCount = useChannelState(channel, ({ data }) => data.member_count);
  const { data, ...query } = useInfiniteQuery({
    queryKey: ['channel-members', channelId],
    initialPageParam: 0,
    queryFn: async ({ pageParam }) => {
      await waitForConnection();
      const own = chat.getChannelById(getStreamChannelTypeFromChannelId(channelId), channelId);
      const page = { limit: PAGE_SIZE, offset: pageParam * PAGE_SIZE };
      return own.queryMembers({}, [{ created_at: -1 }], page);
    },
    // A large room counts more members than it lists.
    getNextPageParam: (lastPage, pages) => (lastPage.length === PAGE_SIZE ? pages.length : undefined),
  });
  const refresh = usePullToRefresh({
    refetch: () => Promise.allSettled([query.refetch(), wait(LEAST_REFRESH_MS)]),
    isPaused: query.isPaused,
  });
  return { ...query, channel, membersCount, data: data?.pages.flat() ?? [], refresh };
}
