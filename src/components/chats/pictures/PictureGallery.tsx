import { useConversation } from '#/components/chats/ConversationContext';
import { MessageTitle } from '#/components/chats/message/MessageTitle';
import { useIsUnsent } from '#/components/chats/message/useIsUnsent';
import { PictureGallery as Gallery } from '#/components/media/PictureGallery';
import type { ChatMessage } from '#/platform/chat/types';

interface Props {
  message: ChatMessage;
  /** The picture that was tapped. */
  firstPlace: number;
  onClose(): void;
}

/** A message's pictures over the whole screen. */
export function PictureGallery({ message, ...props }: Props) {
  const { channel } = useConversation();
  if (useIsUnsent(channel, message)) return null;
  return (
    <Gallery
      {...props}
      pictures={message.attachments
        .filter(({ type }) => type === 'image')
        .map(({ image_url, thumb_url }) => image_url ?? thumb_url ?? '')}
      title={<MessageTitle message={message} />}
    />
  );
}
