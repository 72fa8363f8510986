import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { DirectMessageResponseDecision } from '#/api/oblune/graphql/generated';
import { useConversation } from '#/components/chats/ConversationContext';
import { LoggerService } from '#/core/logger/LoggerService';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { useObluneChannelContext } from '#/hooks/chats/useObluneChannelContext';
import { useReplyPrivateChatChannelInvite } from '#/hooks/chats/useReplyPrivateChatChannelInvite';
import { MessageRequestsChannelsContextAtom, MessagesChannelsContextAtom } from '#/states/Chat/chatAtoms';

const reload = (holder: typeof MessagesChannelsContextAtom) => AppAtomStore.get(holder)?.reloadList();

/** The three answers to whoever asks for a conversation. */
export function usePrivateChatChannelInviteResponse() {
  const navigation = useNavigation();
  const { channel } = useConversation();
  const { receiver: invitee } = useObluneChannelContext(channel);
  const { isLoading, replyInvite } = useReplyPrivateChatChannelInvite();
  const [didReplied, setDidReplied] = useState(false);

  const answer = (decision: DirectMessageResponseDecision, onComplete: () => Promise<void>) => async () => {
    setDidReplied(true);
    try {
      await replyInvite({ channel, senderProfileId: invitee?.profileId, decision, onComplete });
    } catch {
      // The buttons come back, so that the person can try again.
      setDidReplied(false);
    }
  };
  const leave = async () => {
    navigation.goBack();
    await reload(MessageRequestsChannelsContextAtom);
  };

  return {
    invitee,
    isLoading,
    didReplied,
    acceptInvite: answer(DirectMessageResponseDecision.Accept, async () => {
      // The person is in, whatever becomes of this; the service tells of all that changes.
      await channel
        .watch()
        .catch((error) =>
          LoggerService.warn('[Chat] An accepted conversation was not loaded anew', { error }),
        );
      await reload(MessagesChannelsContextAtom);
      await reload(MessageRequestsChannelsContextAtom);
    }),
    deleteInvite: answer(DirectMessageResponseDecision.Decline, leave),
    blockInvite: answer(DirectMessageResponseDecision.Block, leave),
  };
}
