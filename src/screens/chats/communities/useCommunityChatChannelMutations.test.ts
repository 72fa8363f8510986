import { act } from '@testing-library/react';

import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { signIn } from '#/states/testing/signIn';
import { useCreateCommunityChatChannel } from './useCommunityChatChannelMutations';

jest.mock('#/api/oblune/oblune-client/obluneFetch', () => ({ obluneFetch: jest.fn() }));
jest.mock('#/services/changes/waitToSendAgain');

test('a room that was filled in anew after a lost answer is the same, though its picture has another address', async () => {
  signIn(1, { id: 7 });
  const ids: unknown[] = [];
  jest.mocked(obluneFetch).mockImplementation((_document, _variables, options) => async () => {
    ids.push(options?.requestId);
    throw new Error('Network Error');
  });
  const { result } = renderAppHook(useCreateCommunityChatChannel);
  const room = { name: 'Night Owls', description: '', profileId: 7, artistProfileIds: [1] };
  for (const image of ['https://example.com/1', 'https://example.com/2'])
    await act(() =>
      result.current
        .createCommunityChatChannel({ ...room, image, isPubliclyVisible: true })
        .catch(() => undefined),
    );
  expect(new Set(ids).size).toBe(1);
});
