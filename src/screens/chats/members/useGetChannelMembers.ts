import { useChannelState } from '#/hooks/chats/useChannelState';
import { useChatChannel } from '#/hooks/chats/useChatChannel';
import { usePagedList } from '#/hooks/lists/usePagedList';
import type { ChatMember } from '#/platform/chat/types';
import { GetStreamClient } from '#/services/chats/GetStreamClient';
import { waitForConnection } from '#/services/chats/waitForConnection';
import { getNextSkipOf } from '#/transformers/paging/paging';

const PAGE_SIZE = 15;

/** The members of a channel, the newest first. */
export function useGetChannelMembers({ channelId }: { channelId: string }) {
  const channel = useChatChannel(channelId);
  const membersCount = useChannelState(channel, ({ data }) => data.member_count);
  const { data, ...query } = usePagedList<ChatMember[]>({
    queryKey: ['channel-members', channelId],
    async fetchPage(offset) {
      await waitForConnection();
      const page = { limit: PAGE_SIZE, offset };
      return GetStreamClient.findChannel(channelId).queryMembers({}, [{ created_at: -1 }], page);
    },
    // A large room counts more members than it lists.
    getNextSkip: getNextSkipOf(PAGE_SIZE),
    complaint: '[Chat] Members of a channel could not be loaded',
  });
  return { ...query, channel, membersCount, data: data?.pages.flat() ?? [] };
}
