import { waitFor } from '@testing-library/react';

import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { remoteConfigService } from '#/services/remote-config/remoteConfigService';
import { MusicQuizShareImageAtom } from '#/states/MusicQuiz/quizShareAtoms';
import { useMusicQuizShareImageState } from './useMusicQuizShareImageState';

const KNOWN = { default: 'https://a.test/known.png', worldCup: null };

it.each([
  [
    'one address alone',
    { default: 'https://a.test/new.png' },
    { default: 'https://a.test/new.png', worldCup: null },
  ],
  ['nothing', undefined, KNOWN],
  ['something else than addresses', { default: 7 }, KNOWN],
])('the setting holds %s', async (_name, setting, expected) => {
  AppAtomStore.set(MusicQuizShareImageAtom, KNOWN);
  jest.spyOn(remoteConfigService, 'getJsonValue').mockResolvedValue(setting);
  const { result } = renderAppHook(useMusicQuizShareImageState);
  expect(result.current.isLoadingMusicQuizShareImage).toBe(true);
  await waitFor(() => expect(result.current.isLoadingMusicQuizShareImage).toBe(false));
  expect(result.current.musicQuizShareImage).toEqual(expected);
});
