import { useAtomValue } from 'jotai';

import { refetchUnreadChatCounts, setTotalPendingMessageRequestsCount } from '#/services/chats/chatSession';
import { TotalPendingMessageRequestsCount } from '#/states/Chat/chatAtoms';
import { TotalUnreadCount } from '#/states/Chat/unreadCountAtoms';

export const useTotalUnreadChannelsCount = () => ({
  totalUnreadChannelsCount: useAtomValue(TotalUnreadCount),
});

export const useTotalPendingMessageRequestsCount = () => ({
  totalPendingMessageRequestsCount: useAtomValue(TotalPendingMessageRequestsCount),
  setTotalPendingMessageRequestsCount,
});

const refetch = { refetchUnreadChatCounts };
export const useRefetchUnreadChatCounts = () => refetch;
