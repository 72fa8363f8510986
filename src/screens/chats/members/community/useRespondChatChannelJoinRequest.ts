import { useState } from 'react';

import {
  ChatChannelJoinRequestDecision as Decision,
  RespondChatChannelJoinRequestDocument,
} from '#/api/oblune/graphql/generated';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import type { RowsPage, RowsPages } from '#/hooks/chats/useChatPages';
import {
  useInvalidateGetChatChannel,
  useInvalidateGetChatChannelJoinRequests,
  useInvalidateGetCommunityChatChannelMembers,
} from '#/hooks/invalidation/useInvalidations';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { change, operation } from '#/services/changes/change';
import { patchQueries } from '#/core/query/showChange';
import type { ChatChannelJoinRequest } from './useGetChatChannelJoinRequests';

type Requests = RowsPages<RowsPage<ChatChannelJoinRequest>>;

/** A request that has been answered must not be answered again. */
const without = ({ pages, ...rest }: Requests, profileId: number) => ({
  ...rest,
  pages: pages.map(({ data, total }) => {
    const others = data.filter(({ profile }) => profile.id !== profileId);
    return { data: others, total: total - (data.length - others.length) };
  }),
});

interface Channel {
  chatChannelId?: number | null;
  chatChannelExternalId: string;
}

/** Lets people into a channel or turns them down; several at a time. */
export function useRespondChatChannelJoinRequest({ chatChannelId, chatChannelExternalId }: Channel) {
  const profileId = useActiveProfileId();
  const invalidateMembers = useInvalidateGetCommunityChatChannelMembers();
  const invalidateRequests = useInvalidateGetChatChannelJoinRequests();
  const invalidateChannel = useInvalidateGetChatChannel();
  const [running, setRunning] = useState<Readonly<Record<number, Decision>>>({});

  const respond = async (requesterProfileId: number, decision: Decision) => {
    if (!chatChannelId || profileId === undefined || running[requesterProfileId]) return;
    setRunning((all) => ({ ...all, [requesterProfileId]: decision }));
    try {
      await change({
        of: `request of ${requesterProfileId} to join ${chatChannelId}`,
        ...operation(RespondChatChannelJoinRequestDocument, {
          input: { chatChannelId, decision, profileId, requesterProfileId },
        }),
        isRepeatable: true,
        refresh() {
          invalidateMembers(chatChannelExternalId);
          invalidateRequests(chatChannelId);
          invalidateChannel({ chatChannelExternalId });
        },
      });
      patchQueries([
        {
          key: [InvalidateQueryKeys.GetChatChannelJoinRequests, { chatChannelId }],
          update: (requests: Requests) => without(requests, requesterProfileId),
        },
      ]);
    } catch {
      // The person has been told, and can try again.
    }
    setRunning(({ [requesterProfileId]: _done, ...others }) => others);
  };

  return {
    /** What the row of somebody who waits is given. */
    answersOf: (requesterProfileId: number) => ({
      onAccept: () => void respond(requesterProfileId, Decision.ACCEPTED),
      onDecline: () => void respond(requesterProfileId, Decision.REJECTED),
      isAccepting: running[requesterProfileId] === Decision.ACCEPTED,
      isDeclining: running[requesterProfileId] === Decision.REJECTED,
    }),
  };
}
