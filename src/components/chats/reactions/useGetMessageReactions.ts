import { useQuery } from '@tanstack/react-query';

import { usePagedList } from '#/hooks/lists/usePagedList';
import type { ChatMessage } from '#/platform/chat/types';
import { GetStreamClient } from '#/services/chats/GetStreamClient';
import { transformMessageReactions } from '#/transformers/chat-channel/chatMessageData';
import { getNextSkipOf } from '#/transformers/paging/paging';
import { SUPPORTED_REACTION_TYPES } from './supportedReactions';

interface Input {
  channelId: string;
  messageId: string;
  take?: number;
}

/** The total first, then each type. */
function countReactions(groups: ChatMessage['reaction_groups'] = {}): Record<string, number> {
  const countOf = (type: string) => groups[type]?.count ?? 0;
  return {
    total: Object.keys(groups).reduce((sum, type) => sum + countOf(type), 0),
    ...Object.fromEntries(SUPPORTED_REACTION_TYPES.map((type) => [type, countOf(type)])),
  };
}

/** Who reacted to a message, and how often each reaction was given. */
export function useGetMessageReactions({ channelId, messageId, take = 300 }: Input) {
  const channel = GetStreamClient.findChannel(channelId);
  const reactions = usePagedList({
    queryKey: ['chat-message-reactions', messageId],
    fetchPage: (offset) => channel.getReactions(messageId, { limit: take, offset }),
    getNextSkip: getNextSkipOf(take),
    complaint: '[Chat] Reactions to a message could not be loaded',
  });
  const message = useQuery({
    queryKey: ['chat-message-reactions', messageId, 'counts'],
    queryFn: () => channel.getMessage(messageId),
    staleTime: 0,
  });
  return {
    ...reactions,
    data: transformMessageReactions(reactions.data?.pages.flat() ?? []),
    reactionCounts: countReactions(message.data?.reaction_groups),
  };
}
