import { AvatarWithOnlineStatus } from '#/components/avatars/AvatarWithOnlineStatus';
import { GoneAvatar } from '#/components/chats/GoneAvatar';
import { getTranslation } from '#/localization/translator';
import type { ChatUser } from '#/platform/chat/types';
import { isGone } from '#/transformers/chat-channel/chatUser';
import { formatGetStreamName } from '#/transformers/chat-channel/chatUserNames';
import { PICTURE_SIZE } from './rowStyles';

/** Whom a conversation is with, also once their account is gone. */
export const getPartnerName = (user?: ChatUser) =>
  isGone(user) ? getTranslation('badge.unavailable') : formatGetStreamName(user);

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
