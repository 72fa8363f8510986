import { act } from '@testing-library/react';
import { AxiosError } from 'axios';

import { ObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { useToast } from '#/hooks/toast/useToast';
import * as user from '#/hooks/user/useUser';
import { signIn } from '#/states/testing/signIn';
import { useJoinChatChannel } from './useJoinChatChannel';
import { useLeaveChatChannel } from './useLeaveChatChannel';

jest.mock('#/api/oblune/oblune-client/obluneFetch', () => ({ obluneFetch: jest.fn() }));
jest.mock('#/hooks/toast/useToast', () => ({ useToast: jest.fn() }));

const ROOM = { chatChannelExternalId: 'artist-channel-mirasol', type: 'ARTIST' as never };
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
  const isJoined = await act(() => result.current.joinChatChannel({ chatChannel: ROOM }));
  expect(isJoined).toBe(false);
  expect(showToast).toHaveBeenCalledWith(expect.objectContaining({ title }));
});

test('a room can be left, joined and left again before anything is answered', async () => {
  signIn(1, { id: 7 });
  jest.spyOn(user, 'useActiveProfileId').mockReturnValue(7);
  jest.mocked(obluneFetch).mockReturnValue(async () => ({}) as never);
  const { joinChatChannel } = renderAppHook(useJoinChatChannel).result.current;
  const { leaveChannel } = useLeaveChatChannel();
  const press = () => [leaveChannel(ROOM), joinChatChannel({ chatChannel: ROOM }), leaveChannel(ROOM)];
  expect(await act(() => Promise.all(press()))).toEqual([true, true, true]);
});
