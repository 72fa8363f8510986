import { useState } from 'react';

import {
  ChatChannelJoinRequestDecision as Decision,
  RespondChatChannelJoinRequestDocument,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import {
  useInvalidateGetChatChannel,
  useInvalidateGetChatChannelJoinRequests,
  useInvalidateGetCommunityChatChannelMembers,
} from '#/hooks/invalidation/useInvalidations';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { reportFailure } from '#/services/toast/reportFailure';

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
    const input = { chatChannelId, decision, profileId, requesterProfileId };
    setRunning((all) => ({ ...all, [requesterProfileId]: decision }));
    try {
      await obluneFetch(RespondChatChannelJoinRequestDocument, { input })();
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
      onAccept: () => void respond(requesterProfileId, Decision.ACCEPTED),
      onDecline: () => void respond(requesterProfileId, Decision.REJECTED),
      isAccepting: running[requesterProfileId] === Decision.ACCEPTED,
      isDeclining: running[requesterProfileId] === Decision.REJECTED,
    }),
  };
}
