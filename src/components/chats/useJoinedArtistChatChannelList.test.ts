import { act } from '@testing-library/react';

import { ChangeChatChannelsPositionDocument } from '#/api/oblune/graphql/generated';
import { ObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import type { ChatChannel } from '#/transformers/chat-channel/chatChannel';
import { useJoinedArtistChatChannelList } from './useJoinedArtistChatChannelList';

jest.mock('#/api/oblune/oblune-client/obluneFetch', () => ({ obluneFetch: jest.fn() }));

it('saves no order that a failure has taken back from the screen', async () => {
  jest
    .mocked(obluneFetch)
    .mockImplementation(() => () => Promise.reject(new ObluneHttpError({ message: '' })));
  const navigation = { goBack: jest.fn() };
  const { result } = renderAppHook(() =>
    useJoinedArtistChatChannelList({ route: { params: { profileId: 7 } }, navigation }),
  );
  const saves = () =>
    jest
      .mocked(obluneFetch)
      .mock.calls.filter(([document]) => document === ChangeChatChannelsPositionDocument);

  act(() => result.current.keepOrder([{ chatChannelId: 2 }, { chatChannelId: 1 }] as ChatChannel[]));
  await act(() => result.current.saveChangePositions());
  expect(saves()).toHaveLength(1);
  expect(navigation.goBack).not.toHaveBeenCalled();

  await act(async () => result.current.saveChangePositions());
  expect(saves()).toHaveLength(1);
});
