import { formatSeparator } from '#/components/chats/message/ChannelDateHeader';
import { PictureGallery as Gallery } from '#/components/media/PictureGallery';
import { OBText } from '#/components/text/OBText';
import type { ChatMessage } from '#/platform/chat/types';
import { formatGetStreamHandle } from '#/transformers/chat-channel/chatUserNames';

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
    title={
      <>
        <OBText variant="14BoldParagraph" numberOfLines={1}>
          {formatGetStreamHandle(message.user)}
        </OBText>
        <OBText variant="12RegularParagraph" transform="uppercase">
          {formatSeparator(new Date(message.created_at))}
        </OBText>
      </>
    }
  />
);
