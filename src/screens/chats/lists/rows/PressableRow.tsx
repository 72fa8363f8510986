import { useContext, type PropsWithChildren } from 'react';

import { PressableHighlight } from '#/components/pressables/PressableHighlight';
import type { ChannelPreview } from '#/navigation/routes';
import { hapticFeedback } from '#/platform/haptics';
import type { ChatChannel } from '#/platform/chat/types';
import type { ChatUserProfile } from '#/transformers/chat-channel/chatUser';
import { openConversation } from '../../conversation/loadConversation';
import { ChannelActionsContext } from './ChannelActionsContext';
import { rowStyles } from './rowStyles';

interface Props {
  channel: ChatChannel;
  name: string;
  member?: ChatUserProfile;
  /** What the conversation's header shows until the channel has loaded. */
  preview: ChannelPreview;
  /** The channel is being left. */
  isLeaving?: boolean;
  label: string;
}

/** Opens a conversation; held down, it offers what can be done with it. */
export function PressableRow({
  channel,
  name,
  member,
  preview,
  isLeaving = false,
  label,
  children,
}: PropsWithChildren<Props>) {
  const openActions = useContext(ChannelActionsContext);
  const hold = () => {
    hapticFeedback('impactMedium');
    openActions?.({ channel, member, name });
  };
  return (
    <PressableHighlight
      aria-label={label}
      disabled={isLeaving}
      onPress={() => openConversation(channel.id, preview)}
      onLongPress={openActions ? hold : undefined}
      style={[rowStyles.row, isLeaving && { opacity: 0.5 }]}
    >
      {children}
    </PressableHighlight>
  );
}
