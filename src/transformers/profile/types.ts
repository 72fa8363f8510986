import type {
  BlockStatus,
  FriendshipStatus,
  Gender,
  ProfileMatchPreferenceFragment,
  RoleLevel,
} from '#/api/oblune/graphql/generated';
import type { ChatChannel } from '#/transformers/chat-channel/chatChannel';
import type { City } from '#/transformers/formatting/cities';

export interface PersonalStatus {
  displayText: string;
  setAt: string;
  /** The time since then: `3h`. */
  formattedSetAt: string;
}

export interface ProfileStatistics {
  followers: number;
  followees: number;
  collectors: number;
  releases: number;
  collectedItems: number;
  featuredIn: number;
  viewers: number;
  friends: number;
}

export interface MatchPreference {
  minAge?: number;
  maxAge?: number;
  gender: ProfileMatchPreferenceFragment['gender'];
  countries: ProfileMatchPreferenceFragment['countries'];
}

interface BaseProfile {
  id: number;
  handle: string;
  name: string;
  picture: string | null;
  pictures: string[];
  cover: string | null;
  coverColour: string | null;
  /** The calendar day, at local midnight. */
  birthday: Date | null;
  avatarColourMix: number;
  description: string;
  city: City | null;
  personalStatus: PersonalStatus | null;
  isFollowing: boolean | null;
  isVerified: boolean;
  roleLevel: RoleLevel | null;
  isArtist: boolean;
  gender?: Gender;
  matchPreference?: MatchPreference;
  /** The artist's own chat room. */
  chatChannelExternalId: string | null;
  chatChannelJoined: boolean | null;
  blockStatus: BlockStatus | null;
  friendshipStatus: FriendshipStatus | null;
  /** A fraction from 0 to 1. */
  musicScore: number | null;
  formattedMusicScore: string | null;
  hasMusicScore: boolean;
  isOnline: boolean;
}

/** Any profile as others see it. */
export interface PublicProfile extends BaseProfile {
  statistics: ProfileStatistics;
  joinedArtistChatChannels: ChatChannel[];
}

/** The signed-in user's own profile. */
export interface PrivateProfile extends BaseProfile {
  uuid: string;
  email: string;
  showAge: boolean;
  age: number | null;
  showFriendsCount: boolean;
  showLocation: boolean;
  referralCode: string | null;
  statistics?: undefined;
  joinedArtistChatChannels?: undefined;
}

/** What a screen takes that shows others and the user alike; `isPrivateProfile` tells them apart. */
export type AnyProfile = PublicProfile | PrivateProfile;
