import type {
  GetPublicProfilePageQuery,
  ProfileFragment,
  PublicProfileFragment,
} from '#/api/oblune/graphql/generated';
import { transformProfileMediaResult } from './profileMedia';
import {
  transformProfilePicturesUpdate,
  transformProfileStatusUpdate,
  transformProfileUpdate,
} from './profilePageUpdates';
import {
  transformPrivateProfileToPublicProfileFragment,
  transformPublicProfileToFragment,
} from './profileToFragment';
import { isPrivateProfile, transformPrivateProfile, transformPublicProfile } from './transformProfile';

const bob: PublicProfileFragment = {
  __typename: 'PublicProfile',
  id: 42,
  isArtist: false,
  name: 'Bob',
  handle: 'bob',
  avatarColourMix: 1,
  description: '',
  isOnline: true,
  isVerified: true,
};
const own: ProfileFragment = {
  __typename: 'Profile',
  id: 7,
  uuid: 'u',
  email: 'a@b.c',
  displayName: 'Ada',
  handle: 'ada',
  avatarColourMix: 1,
  description: '',
  showAge: true,
  showFriendsCount: true,
  showLocation: true,
  matchPreference: { minAge: 18, maxAge: null, gender: [], countries: [] },
};

it('gives a bare public record its empty values', () => {
  const profile = transformPublicProfile(bob);
  expect(profile).toMatchObject({
    handle: 'bob',
    pictures: [],
    birthday: null,
    isFollowing: null,
    formattedMusicScore: '0%',
    hasMusicScore: false,
    chatChannelExternalId: null,
    joinedArtistChatChannels: [],
    statistics: { followers: 0, friends: 0 },
  });
  expect(isPrivateProfile(profile)).toBe(false);
});

it('reads and writes back a full public record', () => {
  const record: PublicProfileFragment = {
    ...bob,
    birthday: '1990-05-17T00:00:00.000Z',
    isFollowing: false,
    musicScore: 0.875,
    statistics: { followers: 3, friends: null },
    chatRoom: {
      externalChannelId: 'x',
      name: 'Bob’s',
      joined: true,
      tagColour: '',
      chatChannelType: 'ARTIST',
    },
    personalStatus: { setAt: '2020-01-01T00:00:00Z', displayText: 'Out' },
  };
  const profile = transformPublicProfile(record, true);
  expect(profile).toMatchObject({
    handle: '=bob',
    isFollowing: false,
    formattedMusicScore: '88%',
    chatChannelExternalId: 'x',
    chatChannelJoined: true,
    statistics: { followers: 3, friends: 0 },
  });

  const written = transformPublicProfileToFragment(profile);
  expect(written).toMatchObject({
    birthday: '1990-05-17',
    chatRoom: { chatChannelType: 'ARTIST', name: '' },
  });
  expect(transformPublicProfile(written, true)).toEqual(profile);
});

it('reads the user’s own profile, and writes it as others would see it', () => {
  const profile = transformPrivateProfile(own);
  expect(profile).toMatchObject({
    name: 'Ada',
    isVerified: false,
    isFollowing: false,
    age: null,
    referralCode: null,
  });
  expect(profile.matchPreference).toEqual({ minAge: 18, maxAge: undefined, gender: [], countries: [] });
  expect(isPrivateProfile(profile)).toBe(true);
  expect(transformPublicProfile(transformPrivateProfileToPublicProfileFragment(profile))).toMatchObject({
    id: 7,
    name: 'Ada',
    statistics: { followers: 0 },
    chatChannelExternalId: null,
  });
});

const page = (socialMedia: object | null) =>
  ({
    publicProfilePage: {
      isArtist: false,
      profile: { ...bob, picture: 'old', pictures: ['old'] },
      socialMedia,
    },
  }) as GetPublicProfilePageQuery;
const linksOf = (data?: GetPublicProfilePageQuery) => data?.publicProfilePage?.socialMedia;

describe('a cached profile page', () => {
  it.each([
    [
      'takes the given fields',
      transformProfileUpdate({ displayName: 'Rob', description: '', cover: null }, page(null)),
      { name: 'Rob', description: '', handle: 'bob', picture: 'old' },
    ],
    [
      'takes pictures',
      transformProfilePicturesUpdate({ pictures: ['a', 'b'] }, page(null)),
      { picture: 'a', pictures: ['a', 'b'] },
    ],
    [
      'keeps its picture when the list is empty',
      transformProfilePicturesUpdate({ pictures: [] }, page(null)),
      { picture: 'old', pictures: [] },
    ],
    [
      'takes a status',
      transformProfileStatusUpdate({ displayText: 'Out' }, page(null)),
      { personalStatus: { displayText: 'Out' } },
    ],
  ])('%s', (_name, patched, profile) => {
    expect(patched?.publicProfilePage).toMatchObject({ isArtist: false, profile });
  });

  it('makes or patches its links', () => {
    expect(linksOf(transformProfileUpdate({ instagram: 'bob' }, page(null)))).toMatchObject({
      instagram: 'bob',
      website: '',
    });
    expect(
      linksOf(transformProfileUpdate({ instagram: '' }, page({ instagram: 'a', website: 'b' }))),
    ).toMatchObject({ instagram: '', website: 'b' });
  });

  it('stays absent', () => {
    expect(transformProfileUpdate({ displayName: 'Rob' }, undefined)).toBeUndefined();
    expect(transformProfilePicturesUpdate({ pictures: [] }, { publicProfilePage: null })).toBeUndefined();
  });
});

it('unsets the reasons that a judged picture has none of', () => {
  const judged = { url: 'a', status: 'WARNING', failureReason: null, warningReason: 'NO_FACE' } as const;
  expect(transformProfileMediaResult(judged)).toEqual({
    url: 'a',
    status: 'WARNING',
    failureReason: undefined,
    warningReason: 'NO_FACE',
    markedAsDeleted: false,
  });
});
