import type { Atom } from 'jotai';

import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { atomWithStorage } from '#/core/storage/atomWithStorage';
import { AppStorage, DeviceStorage } from '#/core/storage/stores';
import { queryClient } from '#/core/query/queryClient';
import { logContext } from '#/core/logger/logContext';
import { AccessTokenAtom } from '#/states/Session/accessTokenAtom';
import {
  GetAccessTokenDspSwqpToken,
  GetAccessTokenRoleLevel,
  GetStreamCredentialsAtom,
  GetStreamCredentialsAtomDeprecated,
} from './accessTokenClaimsAtoms';
import { envChangeStorageReset, signOutStorageReset } from './storageResets';
import {
  ActiveProfile,
  ActiveProfileIdAtom,
  ActiveProfileSocialMedia,
  isAuthenticated,
  IsPrivateProfileAtom,
  MainUserProfileAtom,
  UserAtom,
  UserDataAtom,
  UserSettingsAtom,
  type UserData,
} from './userAtoms';

const { get, set } = AppAtomStore;
const FormAtom = atomWithStorage('Form', 'empty');
const FlagAtom = atomWithStorage('Flag', false, 'DeviceStorage');

const userWith = (...profiles: object[]) =>
  ({ user: { id: 1, email: 'a@b.c', usedSocialLogin: false, profiles } }) as unknown as UserData;
const ada = userWith({ id: 7, uuid: 'u', displayName: 'Ada', socialMedia: { instagram: 'ada' } });

const tokenWith = (payload: object) => `e30.${btoa(JSON.stringify(payload))}.`;

beforeEach(() => {
  set(AccessTokenAtom, 'token');
  set(UserDataAtom, ada);
  set(FormAtom, 'typed');
  set(FlagAtom, true);
});

it('derives everything about the user from the stored data', () => {
  expect(get(UserAtom)).toEqual({ userId: 1, email: 'a@b.c', usedSocialLogin: false });
  expect(get(ActiveProfile)).toMatchObject({ id: 7, name: 'Ada', pictures: [], isVerified: false });
  expect(get(ActiveProfileSocialMedia)).toMatchObject({ instagram: 'ada', website: null });
  expect([get(IsPrivateProfileAtom(7)), get(IsPrivateProfileAtom(8))]).toEqual([true, false]);
  expect([isAuthenticated(), logContext.profileId]).toEqual([true, 7]);

  set(UserDataAtom, userWith());
  expect([get(UserAtom)?.userId, get(ActiveProfile), isAuthenticated()]).toEqual([1, null, false]);

  set(UserDataAtom, null);
  expect([get(UserAtom), get(ActiveProfileIdAtom), get(IsPrivateProfileAtom(undefined))]).toEqual([
    null,
    undefined,
    false,
  ]);
  expect(get(UserSettingsAtom)).toMatchObject({ notifications: false, whatsAppNumber: '', supportEmail: '' });
});

it('keeps the chat’s token out of the plain store', () => {
  set(UserDataAtom, userWith({ id: 7, messagingToken: { accessToken: 'secret', externalId: 'chat-7' } }));
  expect(get(GetStreamCredentialsAtomDeprecated)).toEqual({ accessToken: 'secret', externalId: 'chat-7' });
  expect(AppStorage.getString('UserDataAtom')).toContain('"id":7');
  expect(AppStorage.getString('UserDataAtom')).not.toContain('secret');
});

it.each<[string, unknown, Atom<unknown>]>([
  ['without a profile list', { user: { id: 1 } }, MainUserProfileAtom],
  ['with a damaged profile', userWith({ id: 7, city: { name: 'Paris' } }), ActiveProfile],
])('signs the user out whose stored data is %s', async (_name, data, readingAtom) => {
  set(UserDataAtom, data as UserData);
  expect(get(readingAtom)).toBeNull();
  await Promise.resolve();
  expect(get(UserDataAtom)).toBeNull();
});

it('forgets the user at sign-out, whatever still arrives', async () => {
  queryClient.setQueryData(['GetFriends'], []);

  await signOutStorageReset();
  expect([get(UserDataAtom), get(FormAtom), get(FlagAtom)]).toEqual([null, 'empty', true]);
  expect(queryClient.getQueryCache().getAll()).toEqual([]);

  set(UserDataAtom, ada);
  set(FormAtom, 'typed late');
  set(AccessTokenAtom, null);
  expect([get(UserDataAtom), get(FormAtom), AppStorage.getAllKeys()]).toEqual([null, 'empty', []]);
  expect(DeviceStorage.getString('Flag')).toBe('true');

  set(AccessTokenAtom, 'next');
  set(UserDataAtom, ada);
  expect(AppStorage.getString('UserDataAtom')).toContain('Ada');
});

it('keeps forms in memory when the app switches to another backend', async () => {
  await envChangeStorageReset();
  expect([get(UserDataAtom), get(FormAtom), AppStorage.getAllKeys()]).toEqual([null, 'typed', []]);
});

it('reads the claims of the access token', () => {
  const chatToken = tokenWith({ user_id: 'chat-7' });
  set(
    AccessTokenAtom,
    tokenWith({
      sub: 1,
      email: 'a@b.c',
      roleLevel: 'ADMIN',
      dspSwapAuth: 'swap',
      getStreamChatAuth: chatToken,
    }),
  );
  expect([get(GetAccessTokenRoleLevel), get(GetAccessTokenDspSwqpToken)]).toEqual(['ADMIN', 'swap']);
  expect(get(GetStreamCredentialsAtom)).toEqual({ accessToken: chatToken, externalId: 'chat-7' });

  set(AccessTokenAtom, tokenWith({ sub: 1, email: 'a@b.c', getStreamChatAuth: tokenWith({ user_id: 7 }) }));
  expect([get(GetAccessTokenRoleLevel), get(GetStreamCredentialsAtom)]).toEqual([undefined, null]);

  set(AccessTokenAtom, 'not a token');
  expect([get(GetAccessTokenDspSwqpToken), get(GetStreamCredentialsAtom)]).toEqual(['', null]);
});
