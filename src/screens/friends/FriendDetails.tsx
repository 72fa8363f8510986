import { AvatarWithDetails } from '#/components/avatars/AvatarWithDetails';
import { ChatChannelTag } from '#/components/chats/ChatChannelTag';
import type { DetailedFriend } from '#/transformers/friend/types';

/** Who it is, a room that they are in, and since when. */
export function FriendDetails({ friend }: { friend: DetailedFriend }) {
  const room = friend.chatChannels?.[0];
  return (
    <AvatarWithDetails
      topText={friend.displayName}
      bottomText={friend.lastSeen}
      picture={friend.picture}
      isOnline={friend.isOnline}
      avatarColourMix={friend.avatarColourMix}
      profileId={friend.profileId}
      hasMusicScore={friend.hasMusicScore}
      formattedMusicScore={friend.formattedMusicScore ?? undefined}
      chatRoomTag={room && <ChatChannelTag {...room} />}
    />
  );
}
