import { MessageTitle } from '#/components/chats/message/MessageTitle';
import { PictureGallery as Gallery } from '#/components/media/PictureGallery';
import type { ChatMessage } from '#/platform/chat/types';

interface Props {
  message: ChatMessage;
  /** The picture that was tapped. */
  firstPlace: number;
  onClose(): void;
}

/** A message's pictures over the whole screen. */
export const PictureGallery = ({ message, ...props }: Props) => (
  <Gallery
    {...props}
    pictures={message.attachments
      .filter(({ type }) => type === 'image')
      .map(({ image_url, thumb_url }) => image_url ?? thumb_url ?? '')}
    title={<MessageTitle message={message} />}
  />
);
