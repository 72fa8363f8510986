import type { FriendshipStatus } from '#/api/oblune/graphql/generated';
import type { ChatChannel } from '#/transformers/chat-channel/chatChannel';

/** What a row shows of a chat channel, as a tag. */
export type ChatChannelTag = Pick<
  ChatChannel,
  'chatChannelId' | 'chatChannelExternalId' | 'name' | 'picture' | 'tagColour'
>;

/** A person in a row of friends or requests. */
export interface DetailedFriend {
  profileId: number;
  displayName: string;
  picture: string | null;
  avatarColourMix: number;
  chatChannels: ChatChannelTag[];
  /** The time since the friendship began, or empty. */
  lastSeen: string;
  friendshipStatus: FriendshipStatus | null;
  isOnline: boolean;
  age?: number;
  location?: string;
  musicScore: number | null;
  formattedMusicScore: string | null;
  hasMusicScore: boolean;
  unlocked?: boolean;
}

/** Somebody with a similar taste in music. */
export interface SuggestedProfile extends Omit<
  DetailedFriend,
  'displayName' | 'picture' | 'lastSeen' | 'unlocked'
> {
  name: string;
  handle: string;
  picture?: string;
  description?: string;
  isVerified: boolean;
}
