import type { FriendshipStatus } from '#/api/oblune/graphql/generated';
import type { ChatChannel } from '#/transformers/chat-channel/chatChannel';

/** What a row shows of a chat channel, as a tag. */
export type TaggedChatChannel = Pick<
  ChatChannel,
  'chatChannelId' | 'chatChannelExternalId' | 'name' | 'picture' | 'tagColour'
>;

/**
 * Who asked for an open friendship. The backend says "PENDING" for both: on friend requests, home cards and
 * suggestions the other person has asked, on profiles and in lists of people the user has.
 */
export type FriendRequester = 'user' | 'other';

interface TasteMatch {
  /** A fraction from 0 to 1. */
  musicScore: number | null;
  formattedMusicScore: string | null;
  hasMusicScore: boolean;
}

/** A person in a row of friends or requests, and whoever is added. */
export interface DetailedFriend extends TasteMatch {
  profileId: number;
  displayName: string;
  picture: string | null;
  avatarColourMix: number;
  chatChannels: TaggedChatChannel[];
  /** The time since the friendship or the request began, or empty. */
  lastSeen: string;
  friendshipStatus: FriendshipStatus | null;
  /** Set while a request is open. Adding a person who has asked accepts the request. */
  requestedBy: FriendRequester | null;
  isOnline: boolean;
  age?: number;
  location?: string;
  unlocked?: boolean;
}

/** A friend request that names nobody. */
export interface AnonymousFriend
  extends
    TasteMatch,
    Pick<
      DetailedFriend,
      'picture' | 'avatarColourMix' | 'chatChannels' | 'lastSeen' | 'friendshipStatus' | 'isOnline'
    > {
  isAnonymous: true;
}

/** A person beside whom the friend button stands. "PENDING" means that the user has asked. */
export interface ProfileFriend {
  profileId: number;
  displayName: string;
  handle: string;
  picture: string | null;
  /** In a profile's list of friends how the person stands to that profile, else to the user. */
  friendshipStatus: FriendshipStatus | null;
  /** The person's friendship with the user. */
  watcherFriendshipStatus: FriendshipStatus | null;
  isOnline: boolean;
  avatarColourMix: number;
  musicScore: number | null;
}

/** What every card has of the page that it came with. */
export interface HomeCardBase {
  /** Tells apart cards of the same person that came at different times. */
  key: string;
  /** How the backend has ranked the card: scores and weights by name. */
  explain: Record<string, string | number> | null;
  receivedAtISOString: string;
}

/** Somebody with a similar taste in music. "PENDING" means that they have asked. */
export interface SuggestedProfile extends HomeCardBase, TasteMatch {
  profileId: number;
  name: string;
  handle: string;
  age?: number;
  location?: string;
  description?: string;
  picture?: string;
  chatChannels: TaggedChatChannel[];
  friendshipStatus: FriendshipStatus | null;
  isOnline: boolean;
  isVerified: boolean;
  avatarColourMix: number;
}
