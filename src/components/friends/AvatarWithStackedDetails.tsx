import type { ComponentProps } from 'react';

import { AvatarWithDetails } from '#/components/avatars/AvatarWithDetails';
import { ChatChannelTag } from '#/components/chats/ChatChannelTag';
import { MusicScoreSmallLabel } from '#/components/tags/MusicScoreSmallLabel';
import type { TaggedChatChannel } from '#/transformers/friend/types';

interface Props extends Pick<
  ComponentProps<typeof AvatarWithDetails>,
  'topText' | 'picture' | 'isOnline' | 'avatarColourMix'
> {
  chatRoomTag?: TaggedChatChannel;
  formattedMusicScore?: string | null;
}

/** A person with the room that they share with the user, and below it how alike their tastes are. */
export const AvatarWithStackedDetails = ({ chatRoomTag: room, formattedMusicScore, ...person }: Props) => (
  <AvatarWithDetails
    {...person}
    chatRoomTag={room && <ChatChannelTag {...room} textMaxWidth={140} />}
    bottom={<MusicScoreSmallLabel formattedMusicScore={formattedMusicScore ?? '0%'} />}
  />
);
