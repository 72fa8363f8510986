import { AvatarWithOnlineStatus } from '#/components/avatars/AvatarWithOnlineStatus';
import { GoneAvatar } from '#/components/chats/GoneAvatar';
import { getTranslation } from '#/localization/translator';
import type { ChannelPreview } from '#/navigation/routes';
import type { ChatUser } from '#/platform/chat/types';
import { ChannelType } from '#/transformers/chat-channel/channelKinds';
import { isGone } from '#/transformers/chat-channel/chatUser';
import { formatGetStreamName } from '#/transformers/chat-channel/chatUserNames';
import { PICTURE_SIZE } from './rowStyles';

/** Whom a conversation is with, also once their account is gone. */
export const getPartnerName = (user?: ChatUser) =>
  isGone(user) ? getTranslation('badge.unavailable') : formatGetStreamName(user);

/** What a conversation shows of them until it has loaded. */
export const getPartnerPreview = (user?: ChatUser): ChannelPreview => ({
  name: getPartnerName(user),
  picture: user?.image,
  avatarColourMix: Number(user?.avatarColourMix) || 1,
  isOnline: user?.online,
  channelType: ChannelType.Private,
});

export const PartnerPicture = ({ user }: { user?: ChatUser }) =>
  isGone(user) ? (
    <GoneAvatar size={PICTURE_SIZE} />
  ) : (
    <AvatarWithOnlineStatus
      size={PICTURE_SIZE}
      isOnline={user?.online}
      imageAvatarProps={{ src: user?.image }}
      letterAvatarProps={{
        text: formatGetStreamName(user),
        fontSize: 32,
        avatarColourMix: Number(user?.avatarColourMix) || 1,
      }}
    />
  );
