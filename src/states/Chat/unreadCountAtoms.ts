import { atom } from 'jotai';

import type { PublicProfile } from '#/transformers/profile/types';

/** Channels with unread messages. */
export const UnreadChannelCountsAtom = atom({
  total: 0,
  unreadArtistChannelsCount: 0,
  unreadPrivateChannelsCount: 0,
});

export const TotalUnreadCount = atom((get) => get(UnreadChannelCountsAtom).total);

/** Who sent the last new message that came from someone else. */
export const LastReceivedChatSenderAtom = atom<Partial<PublicProfile> | null>(null);
