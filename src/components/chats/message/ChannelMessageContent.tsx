import { useRef, useState } from 'react';
import { Pressable, View, type GestureResponderEvent } from 'react-native';

import { BASE_THEME_STYLE, MY_MESSAGE_THEME } from '#/components/chats/chatTheme';
import { useConversation } from '#/components/chats/ConversationContext';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ChatMessage } from '#/platform/chat/types';
import { frame } from '#/platform/frame';
import { hapticFeedback } from '#/platform/haptics';
import { LastPressPositionAtom } from '#/states/Chat/messageMenuAtoms';
import { describeMessage } from './describeMessage';
import { MessageBubble } from './MessageBubble';

interface Props {
  message: ChatMessage;
  isMine: boolean;
}

const rememberPress = ({ nativeEvent: { pageX = 0, pageY = 0 } }: GestureResponderEvent) =>
  AppAtomStore.set(LastPressPositionAtom, { pageX: frame.toFrameX(pageX), pageY: frame.toFrameY(pageY) });

/** The bubble. A long press lifts it out of the list and opens its menu. */
export function ChannelMessageContent({ message, isMine }: Props) {
  const { t } = useLocalization();
  const { openMenu, openPictures, openText, openProfile } = useConversation();
  const [isLifted, setIsLifted] = useState(false);
  const ref = useRef<View>(null);

  const open = (isByKeys = false) => {
    if (message.isLeaving) return;
    hapticFeedback('impactMedium');
    ref.current?.measureInWindow((x, y, width, height) =>
      openMenu(
        { message, isMine, frame: { x, y, width, height }, setIsLifted },
        isByKeys ? { pageX: x + width / 2, pageY: y + height / 2 } : AppAtomStore.get(LastPressPositionAtom),
      ),
    );
  };
  const touch = { onPressIn: rememberPress, onLongPress: () => open() };
  /** Keys can't hold a message, so they open its menu at once. */
  const keys: object = {
    onKeyDown(event: KeyboardEvent) {
      if (event.target !== event.currentTarget || !MENU_KEYS.includes(event.key)) return;
      event.preventDefault();
      open(true);
    },
  };

  return (
    <Pressable
      ref={ref}
      accessibilityHint={t('labels.messageHint')}
      aria-label={describeMessage(message)}
      aria-busy={message.isLeaving}
      // A picture inside is a button of its own, and buttons can't be nested.
      role="article"
      accessible={message.attachments.length === 0}
      {...keys}
      {...touch}
      onPress={message.status === 'failed' ? touch.onLongPress : undefined}
      style={[
        isMine ? MY_MESSAGE_THEME.bubble : BASE_THEME_STYLE.bubble,
        message.isLeaving && FADED,
        isLifted && HIDDEN,
      ]}
    >
      <MessageBubble
        message={message}
        touch={touch}
        onOpenPicture={(place) => (message.status === 'failed' ? open() : openPictures(message, place))}
        onReadOn={() => openText(message)}
        onPressMention={openProfile}
      />
    </Pressable>
  );
}

const MENU_KEYS = ['Enter', ' ', 'ContextMenu'];
const FADED = { opacity: 0.5 };
const HIDDEN = { opacity: 0 };
