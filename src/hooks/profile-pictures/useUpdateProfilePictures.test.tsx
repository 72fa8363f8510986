import { renderHook } from '@testing-library/react';

import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { queryClient } from '#/core/query/queryClient';
import { endCurrentSession } from '#/core/session/currentSession';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { UserDataAtom, type UserData } from '#/states/User/userAtoms';
import { useUpdateProfilePictures } from './useUpdateProfilePictures';

const PAGE = ['GetPublicProfilePage', { profileId: 7 }];
const page = { publicProfilePage: { profile: { pictures: ['a', 'b'], picture: 'a' } } };
const request = jest.fn();

const update = (pictures: string[]) =>
  renderHook(useUpdateProfilePictures).result.current.updateProfilePictures(pictures);

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(ObluneClient, 'graphqlPrivate').mockReturnValue(request);
  const profiles = [{ id: 7, displayName: 'Ada', handle: 'ada', pictures: ['a', 'b'] }];
  AppAtomStore.set(UserDataAtom, { user: { id: 1, email: 'a@b.c', profiles } } as unknown as UserData);
  queryClient.setQueryData(PAGE, page);
});

it.each([
  [['a', 'b'], false],
  [['b', 'a'], true],
  [['a', 'b', 'c'], true],
])('saves %o and has it analysed: %s', async (pictures, analyse) => {
  request.mockResolvedValue({ updateProfilePictures: { success: true, results: null } });
  expect((await update(pictures)).map(({ url }) => url)).toEqual(pictures);
  expect(jest.mocked(ObluneClient.graphqlPrivate).mock.lastCall?.[1]).toEqual({
    input: { profileId: 7, pictures, analyse },
  });
  expect(queryClient.getQueryData(PAGE)).toMatchObject({
    publicProfilePage: { profile: { pictures, picture: pictures[0] } },
  });
});

it('brings the old pictures back when the new ones are not accepted', async () => {
  request.mockResolvedValue({ updateProfilePictures: { success: false } });
  await expect(update(['b'])).rejects.toThrow('The pictures were not accepted');
  expect(queryClient.getQueryData(PAGE)).toEqual(page);
  await expect(update([])).rejects.toThrow('Invalid profile ID or images array is empty');
});

describe('starts from what the backend holds', () => {
  let stored: string[];
  const saves: unknown[] = [];
  beforeEach(() => {
    stored = ['a', 'b', 'from another phone'];
    jest.spyOn(ObluneClient, 'graphqlPrivate').mockImplementation((document, variables) => async () => {
      if (!String(document).includes('mutation')) return { publicProfile: { pictures: stored } } as never;
      const { pictures } = (variables as { input: { pictures: string[] } }).input;
      stored = pictures;
      // The first answer is lost.
      if (saves.push(pictures) === 1) throw new Error('Network Error');
      return { updateProfilePictures: { success: true } } as never;
    });
  });
  const operations = () => renderHook(useUpdateProfilePictures).result.current;

  it('adds one picture after the other, and none twice', async () => {
    const { addProfilePicture } = operations();
    await Promise.all([addProfilePicture('c'), addProfilePicture('d')]);
    expect(stored).toEqual(['a', 'b', 'from another phone', 'c', 'd']);
    expect(saves).toHaveLength(3);
  });

  it('removes nothing that came from elsewhere', async () => {
    await operations().arrangeProfilePictures({ order: ['b'], removed: ['a'] });
    expect(stored).toEqual(['b', 'from another phone']);
  });
});

it('saves nothing in the name of somebody who has signed in since', async () => {
  const { addProfilePicture } = renderHook(useUpdateProfilePictures).result.current;
  endCurrentSession();
  await expect(addProfilePicture('c')).rejects.toThrow('session');
  expect(request).not.toHaveBeenCalled();
});
