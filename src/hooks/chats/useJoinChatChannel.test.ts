import { act } from '@testing-library/react';
import { AxiosError } from 'axios';

import { ObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { useToast } from '#/hooks/toast/useToast';
import * as user from '#/hooks/user/useUser';
import { useJoinChatChannel } from './useJoinChatChannel';

jest.mock('#/api/oblune/oblune-client/obluneFetch', () => ({ obluneFetch: jest.fn() }));
jest.mock('#/hooks/toast/useToast', () => ({ useToast: jest.fn() }));

const refusal = { message: 'The room is full', extensions: { obluneError: 'Room', obluneCode: 'FULL' } };

test.each([
  ['a refusal in the backend’s words', new ObluneHttpError(refusal), 'The room is full'],
  [
    'a lost connection in words for people',
    new AxiosError('Network Error'),
    'Something went wrong, please try again',
  ],
])('explains %s', async (_case, error, title) => {
  const showToast = jest.fn();
  jest.mocked(useToast).mockReturnValue({ showToast } as never);
  jest.spyOn(user, 'useActiveProfileId').mockReturnValue(7);
  jest.mocked(obluneFetch).mockReturnValue(() => Promise.reject(error));
  const { result } = renderAppHook(useJoinChatChannel);
  const channel = { chatChannelExternalId: 'artist-channel-mirasol', type: 'ARTIST' as never };
  const isJoined = await act(() => result.current.joinChatChannel({ chatChannel: channel }));
  expect(isJoined).toBe(false);
  expect(showToast).toHaveBeenCalledWith(expect.objectContaining({ title }));
});
