import type {
  ProfileFragment,
  ProfileMatchPreferenceFragment,
  ProfileStatisticsFragment,
  PublicProfileFragment,
} from '#/api/oblune/graphql/generated';
import { transformChatChannels } from '#/transformers/chat-channel/chatChannel';
import { transformCity } from '#/transformers/formatting/cities';
import { toCalendarDate } from '#/transformers/formatting/moments';
import { formatHandle } from '#/transformers/formatting/names';
import { formatMusicScore, getHasMusicScore } from '#/transformers/formatting/numbers';
import { transformProfilePersonalStatus } from './personalStatus';
import type { MatchPreference, PrivateProfile, ProfileStatistics, PublicProfile } from './types';

/** What the records of every profile have in common. */
const transformGenericProfile = (profile: PublicProfileFragment | ProfileFragment) => ({
  id: profile.id,
  picture: profile.picture ?? null,
  pictures: profile.pictures ?? [],
  cover: profile.cover ?? null,
  coverColour: profile.coverColour ?? null,
  birthday: profile.birthday ? toCalendarDate(profile.birthday) : null,
  avatarColourMix: profile.avatarColourMix,
  description: profile.description,
  city: transformCity(profile.city),
  personalStatus: profile.personalStatus ? transformProfilePersonalStatus(profile.personalStatus) : null,
  roleLevel: profile.roleLevel ?? null,
});

export const transformPublicProfile = (
  profile: PublicProfileFragment,
  withHandleSign = false,
): PublicProfile => ({
  ...transformGenericProfile(profile),
  handle: withHandleSign ? formatHandle(profile.handle) : profile.handle,
  name: profile.name,
  isFollowing: typeof profile.isFollowing === 'boolean' ? profile.isFollowing : null,
  isVerified: profile.isVerified,
  isArtist: profile.isArtist,
  chatChannelExternalId: profile.chatRoom?.externalChannelId ?? null,
  chatChannelJoined: profile.chatRoom?.joined ?? null,
  blockStatus: profile.blockStatus ?? null,
  friendshipStatus: profile.friendshipStatus ?? null,
  musicScore: profile.musicScore ?? null,
  formattedMusicScore: formatMusicScore(profile.musicScore),
  hasMusicScore: getHasMusicScore(profile.musicScore),
  isOnline: profile.isOnline,
  statistics: transformProfileStatistics(profile.statistics),
  joinedArtistChatChannels: transformChatChannels(profile.topChatChannels ?? []),
});

export const transformPrivateProfile = (profile: ProfileFragment): PrivateProfile => ({
  ...transformGenericProfile(profile),
  handle: profile.handle,
  name: profile.displayName,
  isFollowing: false,
  isVerified: profile.isVerified ?? false,
  isArtist: false,
  gender: profile.gender ?? undefined,
  matchPreference: profile.matchPreference ? transformMatchPreference(profile.matchPreference) : undefined,
  chatChannelExternalId: null,
  chatChannelJoined: null,
  blockStatus: null,
  friendshipStatus: null,
  musicScore: null,
  formattedMusicScore: null,
  hasMusicScore: false,
  isOnline: false,
  uuid: profile.uuid,
  email: profile.email,
  showAge: profile.showAge,
  age: profile.age ?? null,
  showFriendsCount: profile.showFriendsCount,
  showLocation: profile.showLocation,
  referralCode: profile.referralCode ?? null,
});

export const transformAuthProfile = transformPrivateProfile;

/** What isn't known counts as 0. */
export const transformProfileStatistics = (
  statistics: ProfileStatisticsFragment | null | undefined,
): ProfileStatistics => ({
  followers: Number(statistics?.followers ?? 0),
  followees: Number(statistics?.followees ?? 0),
  collectors: Number(statistics?.collectors ?? 0),
  releases: Number(statistics?.releases ?? 0),
  collectedItems: Number(statistics?.collectedItems ?? 0),
  featuredIn: Number(statistics?.featuredIn ?? 0),
  viewers: Number(statistics?.viewers ?? 0),
  friends: Number(statistics?.friends ?? 0),
});

const transformMatchPreference = (preference: ProfileMatchPreferenceFragment): MatchPreference => ({
  minAge: preference.minAge ?? undefined,
  maxAge: preference.maxAge ?? undefined,
  gender: preference.gender,
  countries: preference.countries,
});

const PRIVATE_TEXTS = ['uuid', 'email'];
const PRIVATE_SWITCHES = ['showAge', 'showFriendsCount', 'showLocation'];

/** Only the signed-in user's own profile has these fields. */
export function isPrivateProfile(value: unknown): value is PrivateProfile {
  if (typeof value !== 'object' || value === null) return false;
  const fields = value as Record<string, unknown>;
  return (
    PRIVATE_TEXTS.every((name) => typeof fields[name] === 'string') &&
    PRIVATE_SWITCHES.every((name) => typeof fields[name] === 'boolean')
  );
}
