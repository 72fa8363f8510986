import { useState } from 'react';

import {
  ChatChannelJoinRequestDecision as Decision,
  RespondChatChannelJoinRequestDocument,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { patchQueries } from '#/core/query/changeAtOnce';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import type { RowsPage, RowsPages } from '#/hooks/chats/useChatPages';
import {
  useInvalidateGetChatChannel,
  useInvalidateGetChatChannelJoinRequests,
  useInvalidateGetCommunityChatChannelMembers,
} from '#/hooks/invalidation/useInvalidations';
import { useSingleTap } from '#/hooks/state/useSingleTap';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { reportFailure } from '#/services/toast/reportFailure';
import type { ChatChannelJoinRequest } from './useGetChatChannelJoinRequests';

type Requests = RowsPages<RowsPage<ChatChannelJoinRequest>>;

/** A request that has been answered must not be answered again. */
const without = ({ pages, ...rest }: Requests, profileId: number) => ({
  ...rest,
  pages: pages.map(({ data, total }) => ({
    data: data.filter(({ profile }) => profile.id !== profileId),
    total: total - 1,
  })),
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
  const singleTap = useSingleTap();
  const [running, setRunning] = useState<Readonly<Record<number, Decision>>>({});

  const respond = async (requesterProfileId: number, decision: Decision) => {
    if (!chatChannelId || profileId === undefined || running[requesterProfileId]) return;
    const input = { chatChannelId, decision, profileId, requesterProfileId };
    setRunning((all) => ({ ...all, [requesterProfileId]: decision }));
    try {
      await obluneFetch(RespondChatChannelJoinRequestDocument, { input })();
      patchQueries([
        {
          key: [InvalidateQueryKeys.GetChatChannelJoinRequests, { chatChannelId }],
          update: (requests: Requests) => without(requests, requesterProfileId),
        },
      ]);
    } catch (error) {
      reportFailure('Failed to respond to chat channel join request', { error, variables: { input } });
    }
    invalidateMembers(chatChannelExternalId);
    invalidateRequests(chatChannelId);
    invalidateChannel({ chatChannelExternalId });
    setRunning(({ [requesterProfileId]: _done, ...others }) => others);
  };

  return {
    /** What the row of somebody who waits is given. */
    answersOf: (requesterProfileId: number) => ({
      onAccept: () => singleTap(() => void respond(requesterProfileId, Decision.ACCEPTED)),
      onDecline: () => singleTap(() => void respond(requesterProfileId, Decision.REJECTED)),
      isAccepting: running[requesterProfileId] === Decision.ACCEPTED,
      isDeclining: running[requesterProfileId] === Decision.REJECTED,
    }),
  };
}
