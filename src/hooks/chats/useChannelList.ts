import { useState, useSyncExternalStore } from 'react';

import { createChannelList, type ChannelListQuery } from '#/platform/chat/createChannelList';
import { GetStreamClient } from '#/services/chats/GetStreamClient';
import { waitForConnection } from '#/services/chats/waitForConnection';

/** A list of channels that stays in order. Another query needs another `key` on the component that shows it. */
export function useChannelList(query: ChannelListQuery) {
  const [list] = useState(() => createChannelList(GetStreamClient.chat, query, waitForConnection));
  const state = useSyncExternalStore(list.subscribe, list.current);
  return { ...state, reloadList: list.reloadList, loadNextPage: list.loadNextPage };
}
