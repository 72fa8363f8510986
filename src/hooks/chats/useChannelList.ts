import { useState, useSyncExternalStore } from 'react';

import { createChannelList, type ChannelListQuery } from '#/platform/chat/createChannelList';
import type { ChatChannel } from '#/platform/chat/types';
import { network } from '#/platform/network';
import { getChannelListKey } from '#/services/chats/channelQueries';
import { GetStreamClient } from '#/services/chats/GetStreamClient';
import { waitForConnection } from '#/services/chats/waitForConnection';

/** A list of channels that stays in order. What the last query found stays until the next one has an answer. */
export function useChannelList(query: ChannelListQuery) {
  const { filters, sort, options } = query;
  // Another query makes another list, so that no late answer to the last one gets mixed in.
  const key = getChannelListKey({ filters, sort }, options.message_limit);
  const create = () => ({
    key,
    list: createChannelList(GetStreamClient.chat, query, waitForConnection, network),
  });
  const [{ key: lastKey, list }, setList] = useState(create);
  if (lastKey !== key) setList(create());

  const state = useSyncExternalStore(list.subscribe, list.current);
  const [found, setFound] = useState<readonly ChatChannel[] | null>(null);
  const isCurrent = !state.isLoading && state.error === null;
  if (isCurrent && found !== state.channels) setFound(state.channels);
  const channels = state.isLoading ? (found ?? []) : state.channels;
  return {
    ...state,
    key,
    channels,
    hasLoaded: found !== null,
    reloadList: list.reloadList,
    loadNextPage: list.loadNextPage,
    /** How it stands, as of whatever else is read. */
    read: {
      data: channels,
      error: state.error,
      isPending: channels.length === 0 && !isCurrent,
      refetch: list.reloadList,
    },
  };
}
