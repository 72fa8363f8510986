import { renderHook } from '@testing-library/react';

import type { GetPictureAnalysisResultsQuery } from '#/api/oblune/graphql/generated';
import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { queryClient } from '#/core/query/queryClient';
import { endCurrentSession } from '#/core/session/currentSession';
import { signIn } from '#/states/testing/signIn';
import { useUpdateProfilePictures } from './useUpdateProfilePictures';

const PAGE = ['GetPublicProfilePage', { profileId: 7 }];
const RESULTS = ['GetPictureAnalysisResults', { profileId: 7 }];
const page = { publicProfilePage: { profile: { pictures: ['a', 'b'], picture: 'a' } } };

/** What the backend holds, and all that it was asked to hold. */
let stored: string[];
let saves: object[];
/** How many answers are lost after the change was made. */
let lost: number;
let isRefused: boolean;
const request = jest.fn();
const operations = () => renderHook(useUpdateProfilePictures).result.current;

beforeEach(() => {
  [stored, saves, lost, isRefused] = [['a', 'b', 'from another phone'], [], 0, false];
  request.mockClear();
  jest.spyOn(ObluneClient, 'graphqlPrivate').mockImplementation((document, variables) => async () => {
    request();
    const results = stored.map((url) => ({ url, status: 'APPROVED' }));
    if (!String(document).includes('mutation')) return { profile: { pictureAnalysis: { results } } } as never;
    const { input } = variables as { input: { pictures: string[] } };
    saves.push(input);
    if (isRefused) return { updateProfilePictures: { success: false } } as never;
    stored = input.pictures;
    if (lost-- > 0) throw new Error('Network Error');
    return { updateProfilePictures: { success: true } } as never;
  });
  signIn(1, { id: 7, pictures: ['a', 'b'] });
  queryClient.setQueryData(PAGE, page);
});

it('has new pictures looked at, and sends none that are there already', async () => {
  const pictures = ['b', 'a', 'c'];
  const { updateProfilePictures } = operations();
  const saved = await Promise.all([updateProfilePictures(pictures), updateProfilePictures(pictures)]);
  expect(saved.map((results) => results.map(({ url }) => url))).toEqual([pictures, pictures]);
  expect(saves).toEqual([{ profileId: 7, pictures, analyse: true }]);
  expect(queryClient.getQueryData(PAGE)).toMatchObject({
    publicProfilePage: { profile: { pictures, picture: 'b' } },
  });
});

it('brings the old pictures back when the new ones are not accepted', async () => {
  isRefused = true;
  await expect(operations().updateProfilePictures(['b'])).rejects.toThrow('The pictures were not accepted');
  expect(queryClient.getQueryData(PAGE)).toEqual(page);
  await expect(operations().updateProfilePictures([])).rejects.toThrow(
    'Invalid profile ID or images array is empty',
  );
});

it('adds one picture after the other to those from elsewhere, however many answers are lost', async () => {
  lost = 2;
  const { addProfilePicture } = operations();
  await Promise.all([addProfilePicture('c'), addProfilePicture('d')]);
  expect(stored).toEqual(['a', 'b', 'from another phone', 'c', 'd']);
  expect(saves).toHaveLength(2);
});

it('shows at once what is removed, and removes nothing that came from elsewhere', async () => {
  const results = ['a', 'b'].map((url) => ({ url, status: 'APPROVED' }));
  queryClient.setQueryData(RESULTS, { profile: { pictureAnalysis: { results } } });
  const saving = operations().arrangeProfilePictures({ order: ['b'], removed: ['a'] });
  const shown = queryClient.getQueryData<GetPictureAnalysisResultsQuery>(RESULTS);
  expect(shown?.profile?.pictureAnalysis?.results).toEqual([results[1]]);
  await saving;
  expect(stored).toEqual(['b', 'from another phone']);
});

it('saves nothing in the name of somebody who has signed in since', async () => {
  const { addProfilePicture } = renderHook(useUpdateProfilePictures).result.current;
  endCurrentSession();
  await expect(addProfilePicture('c')).rejects.toThrow('session');
  expect(request).not.toHaveBeenCalled();
});
