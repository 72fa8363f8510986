import {
  ChatChannelType,
  type ChatChannelFragment,
  type PublicProfileFragment,
} from '#/api/oblune/graphql/generated';
import { transformChatChannelToFragment } from '#/transformers/chat-channel/chatChannel';
import { transformCityToFragment } from '#/transformers/formatting/cities';
import { formatDateOfBirth } from '#/transformers/formatting/moments';
import { isPrivateProfile, transformProfileStatistics } from './transformProfile';
import type { AnyProfile, PrivateProfile, PublicProfile } from './types';

/** The record that the backend would have sent, for results that the query cache shows early. */
export const transformPublicProfileToFragment = (profile: PublicProfile): PublicProfileFragment =>
  toFragment(profile, {
    statistics: { __typename: 'ProfileStatistics', ...profile.statistics },
    topChatChannels: profile.joinedArtistChatChannels.map(transformChatChannelToFragment),
    chatRoom: artistChatRoom(profile),
  });

export const transformPrivateProfileToPublicProfileFragment = (
  profile: PrivateProfile,
): PublicProfileFragment =>
  toFragment(profile, {
    statistics: { __typename: 'ProfileStatistics', ...transformProfileStatistics(null) },
    topChatChannels: [],
    chatRoom: null,
  });

export const transformAnyProfileToFragment = (profile: AnyProfile) =>
  isPrivateProfile(profile)
    ? transformPrivateProfileToPublicProfileFragment(profile)
    : transformPublicProfileToFragment(profile);

const toFragment = (
  profile: AnyProfile,
  publicPart: Pick<PublicProfileFragment, 'statistics' | 'topChatChannels' | 'chatRoom'>,
): PublicProfileFragment => ({
  __typename: 'PublicProfile',
  id: profile.id,
  isArtist: profile.isArtist,
  name: profile.name,
  handle: profile.handle,
  avatarColourMix: profile.avatarColourMix,
  description: profile.description,
  pictures: profile.pictures ?? [],
  picture: profile.picture,
  cover: profile.cover,
  coverColour: profile.coverColour,
  birthday: profile.birthday && formatDateOfBirth(profile.birthday),
  isFollowing: profile.isFollowing,
  isOnline: profile.isOnline,
  blockStatus: profile.blockStatus,
  isVerified: profile.isVerified,
  friendshipStatus: profile.friendshipStatus,
  musicScore: profile.musicScore ?? 0,
  roleLevel: profile.roleLevel,
  city: transformCityToFragment(profile.city),
  personalStatus: profile.personalStatus && {
    __typename: 'ProfilePersonalStatus',
    displayText: profile.personalStatus.displayText,
    setAt: profile.personalStatus.setAt,
  },
  ...publicPart,
});

const artistChatRoom = ({
  chatChannelExternalId,
  chatChannelJoined,
}: PublicProfile): ChatChannelFragment | null =>
  chatChannelExternalId
    ? {
        __typename: 'ChatRoom',
        externalChannelId: chatChannelExternalId,
        chatChannelId: null,
        name: '',
        picture: null,
        metadata: {},
        chatChannelType: ChatChannelType.ARTIST,
        joined: chatChannelJoined ?? false,
        tagColour: '',
      }
    : null;
