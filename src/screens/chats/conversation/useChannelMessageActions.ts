import { MuteChatChannelMemberDocument } from '#/api/oblune/graphql/generated';
import {
  availableMessageActions,
  type MessageActionsParameters,
} from '#/components/chats/menu/messageActions';
import { operation } from '#/services/changes/change';
import type { MessageAction } from '#/states/Chat/messageMenuAtoms';
import { formatGetStreamHandle } from '#/transformers/chat-channel/chatUserNames';
import { useModeration } from '../useModeration';

const TIMEOUTS = [
  { actionType: 'timeoutUser60Min', texts: 'channel.moderation.timeout60Min', timeoutMinutes: 60 },
  { actionType: 'timeoutUser24h', texts: 'channel.moderation.timeout24h', timeoutMinutes: 1440 },
] as const;

/** What the menu of a message offers, with the time-outs that moderators can give. */
export function useChannelMessageActions(chatRoomId: string) {
  const moderate = useModeration();

  return (parameters: MessageActionsParameters): MessageAction[] => {
    const { banUser, message } = parameters;
    const { user } = message;
    const profileId = Number(user?.profileId);

    const ban: MessageAction = {
      ...banUser,
      action: () =>
        void moderate({
          texts: 'profile.actions.ban',
          handle: formatGetStreamHandle(user),
          record: 'User banned',
          input: { chatRoomId, userId: user?.id },
          send: async () => banUser.action(),
        }),
    };
    const timeouts = TIMEOUTS.map(({ actionType, texts, timeoutMinutes }): MessageAction => ({
      actionType,
      action: () =>
        void moderate({
          ...operation(MuteChatChannelMemberDocument, { input: { profileId, timeoutMinutes, chatRoomId } }),
          texts,
          handle: user?.name ?? '',
          record: 'User timed out',
        }),
    }));
    return availableMessageActions(parameters).flatMap((action) => {
      if (action !== banUser) return action;
      return profileId ? [ban, ...timeouts] : ban;
    });
  };
}
