import { act, waitFor } from '@testing-library/react';
import { useEffect as mockUseEffect } from 'react';

import { ObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { queryClient } from '#/core/query/queryClient';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { ProfilePicturesWithResultsAtom } from '#/states/ProfilePictures/profilePicturesAtom';
import { signIn } from '#/states/testing/signIn';
import { urlsOf } from '#/transformers/profile/profileMedia';
import { wait } from '#/utils/wait';
import { useEditProfileImagesScreen } from './useEditProfileImagesScreen';

const mockGoBack = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => true, goBack: mockGoBack }),
  useFocusEffect: (effect: () => void) => mockUseEffect(effect, [effect]),
}));
jest.mock('#/services/toast/systemToasts');

it.each([
  ['arrives', ['a', 'c'], 1],
  ['fails, and stays open', ['a'], 0],
])('keeps a picture deleted that was saved while another one %s', async (end, expected, closings) => {
  queryClient.clear();
  AppAtomStore.set(ProfilePicturesWithResultsAtom, []);
  mockGoBack.mockClear();
  let stored = ['a', 'b'];
  jest.spyOn(ObluneClient, 'graphqlPrivate').mockImplementation((document, variables) => async () => {
    const { input } = variables as { input?: { pictures: string[] } };
    if (input?.pictures.includes('c') && end !== 'arrives') throw new ObluneHttpError({ message: 'No' });
    if (input) stored = input.pictures;
    const results = stored.map((url) => ({ url, status: 'APPROVED' }));
    return (
      input ? { updateProfilePictures: { success: true } } : { profile: { pictureAnalysis: { results } } }
    ) as never;
  });
  signIn(1, { id: 7, pictures: stored });
  // Both changes wait for the same reading of the profile.
  const refreshed = wait(100).then(() => undefined);
  const { result } = renderAppHook(useEditProfileImagesScreen, {
    auth: { refreshAuthUser: () => refreshed },
  });
  await waitFor(() => expect(result.current.pictures).toHaveLength(2));

  act(() => result.current.markImageAsDeleted('b'));
  let adding: Promise<unknown>;
  act(() => void (adding = result.current.addImage('c')));
  await act(() => Promise.all([adding, result.current.saveChanges()]));
  expect(stored).toEqual(expected);
  expect(urlsOf(result.current.pictures)).toEqual(expected);
  expect(mockGoBack).toHaveBeenCalledTimes(closings);
});

it('keeps a picture deleted whose deletion fails, but shows it to whoever has come back meanwhile', async () => {
  queryClient.clear();
  AppAtomStore.set(ProfilePicturesWithResultsAtom, []);
  jest.spyOn(ObluneClient, 'graphqlPrivate').mockImplementation((_document, variables) => async () => {
    if ('input' in (variables as object)) throw new ObluneHttpError({ message: 'No' });
    const results = ['a', 'b'].map((url) => ({ url, status: 'APPROVED' }));
    return { profile: { pictureAnalysis: { results } } } as never;
  });
  signIn(1, { id: 7, pictures: ['a', 'b'] });
  const { result, unmount } = renderAppHook(useEditProfileImagesScreen);
  await waitFor(() => expect(result.current.pictures).toHaveLength(2));
  act(() => result.current.markImageAsDeleted('b'));
  let saving: Promise<unknown>;
  const save = () => act(() => void (saving = result.current.saveChanges()));
  save();
  await act(() => saving);
  expect(urlsOf(result.current.pictures)).toEqual(['a']);

  save();
  unmount();
  // As the form beneath does.
  AppAtomStore.set(ProfilePicturesWithResultsAtom, (draft) => draft.filter(({ url }) => url === 'a'));
  const again = renderAppHook(useEditProfileImagesScreen);
  await act(() => saving);
  await waitFor(() => expect(urlsOf(again.result.current.pictures)).toEqual(['a', 'b']));
});
