import { act } from '@testing-library/react';

import { ObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { queryClient } from '#/core/query/queryClient';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { signIn } from '#/states/testing/signIn';
import { UserDataAtom } from '#/states/User/userAtoms';
import { transformSearchCity } from '#/transformers/formatting/cities';
import { useUpdateActiveProfile } from './useUpdateActiveProfile';

const PAGE = ['GetPublicProfilePage', { profileId: 7 }];
const page = { publicProfilePage: { profile: { name: 'Ada', handle: 'ada' }, socialMedia: null } };
const profile = {
  id: 7,
  displayName: 'Ada',
  handle: 'ada',
  showLocation: true,
  socialMedia: { tiktok: 'a' },
};

it('shows changes at once, sends only what was changed, and takes them back when they are refused', async () => {
  signIn(1, profile);
  const user = AppAtomStore.get(UserDataAtom);
  queryClient.setQueryData(PAGE, page);
  let refuse: (error: Error) => void = () => {};
  const request = jest
    .spyOn(ObluneClient, 'graphqlPrivate')
    .mockReturnValue(() => new Promise((_, reject) => void (refuse = reject)));
  const refreshAuthUser = jest.fn(async () => undefined);
  const { result } = renderAppHook(useUpdateActiveProfile, { auth: { refreshAuthUser } });

  const changes = {
    name: 'Ada L.',
    instagram: '',
    showLocation: false,
    city: transformSearchCity({ key: 'k', name: 'Porto, Porto', countryCode: 'PT', countryName: 'Portugal' }),
  };
  let saved: Promise<unknown> = Promise.resolve();
  await act(async () => {
    saved = result.current.updateActiveProfile(changes).catch((error: Error) => error.message);
  });
  const { name, ...others } = changes;
  expect(request.mock.lastCall?.[1]).toEqual({
    input: { ...others, profileId: 7, displayName: name, city: { key: 'k', name: 'Porto, Porto' } },
  });
  expect(AppAtomStore.get(UserDataAtom)?.user.profiles[0]).toMatchObject({
    displayName: 'Ada L.',
    showLocation: false,
    city: { name: 'Porto, Porto', country: { isoCode: 'PT' } },
    socialMedia: { tiktok: 'a', instagram: '' },
  });
  expect(queryClient.getQueryData(PAGE)).toMatchObject({
    publicProfilePage: { profile: { name: 'Ada L.' } },
  });

  await act(async () => refuse(new ObluneHttpError({ message: 'Refused' })));
  expect(await saved).toBe('Refused');
  expect(AppAtomStore.get(UserDataAtom)).toEqual(user);
  expect(queryClient.getQueryData(PAGE)).toEqual(page);
  expect(refreshAuthUser).toHaveBeenCalledTimes(1);
});
