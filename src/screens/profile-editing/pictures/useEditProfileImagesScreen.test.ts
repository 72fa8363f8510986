import { act, waitFor } from '@testing-library/react';
import { useEffect as mockUseEffect } from 'react';

import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { signIn } from '#/states/testing/signIn';
import { urlsOf } from '#/transformers/profile/profileMedia';
import { wait } from '#/utils/wait';
import { useEditProfileImagesScreen } from './useEditProfileImagesScreen';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => false }),
  useFocusEffect: (effect: () => void) => mockUseEffect(effect, [effect]),
}));

it('keeps a picture deleted that was saved while another one was judged', async () => {
  let stored = ['a', 'b'];
  jest.spyOn(ObluneClient, 'graphqlPrivate').mockImplementation((document, variables) => async () => {
    const { input } = variables as { input?: { pictures: string[] } };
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
  await act(() => Promise.all([result.current.addImage('c'), result.current.saveChanges()]));
  expect(stored).toEqual(['a', 'c']);
  expect(urlsOf(result.current.pictures)).toEqual(['a', 'c']);
});
