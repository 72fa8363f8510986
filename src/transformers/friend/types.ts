import type { FriendshipStatus } from '#/api/oblune/graphql/generated';
import type { ChatChannel } from '#/transformers/chat-channel/chatChannel';

/** What a row shows of a chat channel, as a tag. */
export type TaggedChatChannel = Pick<
  ChatChannel,
  'chatChannelId' | 'chatChannelExternalId' | 'name' | 'picture' | 'tagColour'
>;

interface TasteMatch {
  /** A fraction from 0 to 1. */
  musicScore: number | null;
  formattedMusicScore: string | null;
  hasMusicScore: boolean;
}

/** What every list, card and page knows of a person, and all that it takes to add them. */
interface Person {
  profileId: number;
  displayName: string;
  picture?: string | null;
  avatarColourMix: number;
}

/** A person in a row of friends or requests, and whoever is added. Only what is known of them is shown. */
export interface DetailedFriend extends Person, Partial<TasteMatch> {
  /**
   * Adding them accepts their request. The backend says "PENDING" whoever has asked: on requests, home cards and
   * suggestions it was them, on profiles and in lists of people the user.
   */
  hasAsked?: boolean;
  chatChannels?: TaggedChatChannel[];
  /** The time since the friendship or the request began. */
  lastSeen?: string;
  isOnline?: boolean;
  age?: number;
  location?: string;
}

/** A friend request that names nobody. */
export interface AnonymousFriend
  extends
    Partial<TasteMatch>,
    Pick<DetailedFriend, 'picture' | 'avatarColourMix' | 'chatChannels' | 'lastSeen' | 'isOnline'> {
  isAnonymous: true;
}

/** A person beside whom the friend button stands, or about whom the sheet opens. */
export interface ProfileFriend extends Person {
  handle: string;
  isOnline?: boolean;
  /** In a profile's list of friends: how the person stands to the user, and not to that profile. */
  watcherFriendshipStatus?: FriendshipStatus | null;
}

/** What every card has of the page that it came with. */
export interface HomeCardBase {
  /** Tells apart cards of the same person that came at different times. */
  key: string;
  /** How the backend has ranked the card: scores and weights by name. */
  explain: Record<string, string | number> | null;
  receivedAtISOString: string;
}

/** Whom a card is about. "PENDING" means that they have asked. */
export interface PersonCard extends HomeCardBase {
  profileId: number;
  name: string;
  handle: string;
  age?: number;
  location?: string;
  description?: string;
  friendshipStatus: FriendshipStatus | null;
  isOnline: boolean;
  isVerified: boolean;
  avatarColourMix: number;
}

/** Somebody with a similar taste in music. */
export interface SuggestedProfile extends PersonCard, TasteMatch {
  picture?: string;
  chatChannels: TaggedChatChannel[];
}
