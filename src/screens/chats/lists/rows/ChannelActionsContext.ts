import { createContext } from 'react';

import type { ChatChannel } from '#/platform/chat/types';
import type { ChatUserProfile } from '#/transformers/chat-channel/chatUser';

export interface ChannelActionsData {
  channel: ChatChannel;
  /** Whom a conversation is with, as long as they belong to it. */
  member?: ChatUserProfile;
  /** As the row shows it. */
  name: string;
}

/** What a long press on a row opens; without it rows ignore long presses. */
export const ChannelActionsContext = createContext<((data: ChannelActionsData) => void) | null>(null);
