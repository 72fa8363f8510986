import { atom } from 'jotai';

import { userScopeAtom } from '#/core/storage/atomWithStorage';
import type { ChatUserProfile } from '#/transformers/chat-channel/chatUser';

/** Channels with unread messages. */
export const UnreadChannelCountsAtom = userScopeAtom({
  total: 0,
  unreadArtistChannelsCount: 0,
  unreadPrivateChannelsCount: 0,
});

export const TotalUnreadCount = atom((get) => get(UnreadChannelCountsAtom).total);

/** Who sent the last new message that came from someone else. */
export const LastReceivedChatSenderAtom = userScopeAtom<ChatUserProfile | null>(null);
