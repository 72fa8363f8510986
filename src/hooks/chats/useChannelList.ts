import type { PrimitiveAtom } from 'jotai';
import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';

import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { createChannelList, type ChannelListQuery } from '#/platform/chat/createChannelList';
import type { ChatChannel } from '#/platform/chat/types';
import { network } from '#/platform/network';
import { getChannelListKey } from '#/services/chats/channelQueries';
import { GetStreamClient } from '#/services/chats/GetStreamClient';
import { waitForConnection } from '#/services/chats/waitForConnection';
import type { ChannelsContext } from '#/states/Chat/chatAtoms';

/**
 * A list of channels that stays in order. What the last query found stays until the next one has an answer. Others see
 * and reload it through its holder, which keeps its value until the next list to show replaces it.
 */
export function useChannelList(query: ChannelListQuery, holder?: PrimitiveAtom<ChannelsContext | undefined>) {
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
  const channels = (state.isLoading && found) || state.channels;

  const { isLoading, hasNextPage } = state;
  const { reloadList, loadNextPage } = list;
  const publish = useEffectEvent(() => {
    if (holder) AppAtomStore.set(holder, { channels, hasNextPage, reloadList });
  });
  useEffect(() => {
    if (!isLoading) publish();
  }, [channels, hasNextPage, isLoading]);

  return {
    ...state,
    key,
    channels,
    hasLoaded: found !== null,
    loadNextPage,
    /** How it stands, as of whatever else is read. */
    read: {
      data: channels,
      error: state.error,
      // An emptied list may go on below what it had loaded.
      isPending: channels.length === 0 && (!isCurrent || state.isLoadingNextPage),
      query: key,
      refetch: reloadList,
    },
  };
}
