import { useState } from 'react';

import { LoggerService } from '#/core/logger/LoggerService';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { useAppQueryClient } from '#/hooks/query/useAppQueryClient';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { refetchUnreadChatCounts } from '#/services/chats/chatSession';
import {
  ChatroomsChannelsContextAtom,
  ChatroomsStripContextAtom,
  MessageRequestsChannelsContextAtom,
  MessagesChannelsContextAtom,
} from '#/states/Chat/chatAtoms';

const HOLDERS = [
  MessagesChannelsContextAtom,
  MessageRequestsChannelsContextAtom,
  ChatroomsChannelsContextAtom,
  ChatroomsStripContextAtom,
];

/** Reloads everything in the chats tab, after a pull on any of its lists. */
export function useRefreshChatsTabData() {
  const client = useAppQueryClient();
  const profileId = useActiveProfileId();
  const [isRefreshing, setIsRefreshing] = useState(false);

  const refreshChatsTabData = async () => {
    setIsRefreshing(true);
    try {
      await Promise.all([
        client?.refetchQueries({ queryKey: [InvalidateQueryKeys.GetUnmessagedFriends, { profileId }] }),
        refetchUnreadChatCounts(),
        ...HOLDERS.map((holder) => AppAtomStore.get(holder)?.reloadList()),
      ]);
    } catch (error) {
      LoggerService.warn('Failed to refresh chats tab data', { error });
    }
    setIsRefreshing(false);
  };
  return { isRefreshing, refreshChatsTabData };
}
