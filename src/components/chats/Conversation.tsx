import { useSetAtom } from 'jotai';
import { useRef, useState, type PropsWithChildren } from 'react';
import { Keyboard } from 'react-native';
import Animated from 'react-native-reanimated';

import type { BottomSheetModalHandle } from '#/components/sheets/BottomSheetModal';
import { useChannelEvent } from '#/hooks/chats/useChannelEvent';
import { useChannelState } from '#/hooks/chats/useChannelState';
import { useRoomForKeyboard } from '#/hooks/inputs/useRoomForKeyboard';
import type { ChatChannel, ChatMessage } from '#/platform/chat/types';
import { composerOf } from '#/services/chats/composer/composerOf';
import { reportFailure } from '#/services/toast/reportFailure';
import { FloatingMessageMenuDataAtom, type MessageAction } from '#/states/Chat/messageMenuAtoms';
import { MainStyles } from '#/theme/layout';
import { ConversationContext, type Conversation as Shared } from './ConversationContext';
import { createReadyActions, type MessageActionsParameters } from './menu/messageActions';
import { LongMessageSheet } from './message/LongMessageSheet';
import { PictureGallery } from './pictures/PictureGallery';

interface Props {
  channel: ChatChannel;
  /** The actions of a message's menu. */
  messageActions(parameters: MessageActionsParameters): MessageAction[];
  openReactions(messageId: string): void;
  openProfile(profileId: number): void;
  /** How much of the room below the conversation the keyboard may cover. The rest stays between the two. */
  roomBelow: number;
}

/** An open conversation: its list of messages and its composer go in here. */
export function Conversation({
  channel,
  messageActions,
  openReactions,
  openProfile,
  roomBelow,
  children,
}: PropsWithChildren<Props>) {
  const setMenu = useSetAtom(FloatingMessageMenuDataAtom);
  const [gallery, setGallery] = useState<{ message: ChatMessage; firstPlace: number } | null>(null);
  const longMessage = useRef<BottomSheetModalHandle<ChatMessage>>(null);
  const composer = composerOf(channel);
  const hasHeaders = useChannelState(channel, ({ data }) => data.channel_type !== 'private');

  const openMenu: Shared['openMenu'] = (pressed, pressPosition) => {
    const { message, isMine } = pressed;
    const ownCapabilities = channel.data.own_capabilities ?? [];
    const ownReactionTypes = message.own_reactions.map(({ type }) => type);
    const fail = (error: unknown) => reportFailure('[Chat] A message action failed', { error });
    Keyboard.dismiss();
    setMenu({
      pressed,
      pressPosition,
      ownReactionTypes,
      handleReaction:
        ownCapabilities.includes('send-reaction') && message.status === 'received'
          ? (type) => channel.react(message.id, type, !ownReactionTypes.includes(type))
          : undefined,
      messageActions: messageActions({
        ...createReadyActions(channel, composer, message, fail),
        error: message.status === 'failed',
        isMyMessage: isMine,
        ownCapabilities,
        message,
      }),
    });
  };
  // What was taken back can't be answered or copied any more.
  useChannelEvent(channel, 'message.deleted', ({ message }) =>
    setMenu((menu) => (menu?.pressed.message.id === message?.id ? null : menu)),
  );
  const openText: Shared['openText'] = (message) => longMessage.current?.present(message);
  const openPictures: Shared['openPictures'] = (message, firstPlace) => setGallery({ message, firstPlace });

  const room = useRoomForKeyboard(roomBelow);

  return (
    <ConversationContext
      value={{ channel, composer, hasHeaders, openMenu, openPictures, openText, openReactions, openProfile }}
    >
      <Animated.View style={[MainStyles.fill, room]}>{children}</Animated.View>
      <LongMessageSheet bottomSheetRef={longMessage} />
      {gallery && <PictureGallery {...gallery} onClose={() => setGallery(null)} />}
    </ConversationContext>
  );
}
