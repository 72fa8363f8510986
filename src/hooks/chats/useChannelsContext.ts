import { useAtom, type PrimitiveAtom } from 'jotai';

import {
  MessageRequestsChannelsContextAtom,
  MessagesChannelsContextAtom,
  type ChannelsContext,
} from '#/states/Chat/chatAtoms';

function useChannelsContext(holder: PrimitiveAtom<ChannelsContext | undefined>) {
  const [channelsContext, updateChannelsContext] = useAtom(holder);
  return { channelsContext, updateChannelsContext };
}

export const useMessagesChannelsContextAtom = () => useChannelsContext(MessagesChannelsContextAtom);
export const useMessageRequestsChannelsContextAtom = () =>
  useChannelsContext(MessageRequestsChannelsContextAtom);
