import { onlineManager } from '@tanstack/react-query';
import { act } from '@testing-library/react';

import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { loadConversation } from './loadConversation';
import { useWatchChannel } from './useWatchChannel';

jest.mock('./loadConversation', () => ({ getLoadedConversation: () => null, loadConversation: jest.fn() }));

const channel = {
  on: () => ({ unsubscribe() {} }),
  subscribe: () => () => {},
  stopWatching: async () => {},
  state: { data: {}, membership: null },
};
const reconnect = () =>
  act(async () => {
    onlineManager.setOnline(false);
    onlineManager.setOnline(true);
    await jest.advanceTimersByTimeAsync(0);
  });

it('loads what has failed as soon as there is a connection, but never again what is there', async () => {
  jest.useFakeTimers();
  const load = jest.mocked(loadConversation);
  load.mockRejectedValue(new Error('No connection'));
  const { result } = renderAppHook(() => useWatchChannel({ channelId: 'night-bus' }));
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(result.current.hasError).toBe(true);

  load.mockReset().mockResolvedValue(channel as never);
  await reconnect();
  expect(result.current.channel).toBe(channel);
  await reconnect();
  expect(load).toHaveBeenCalledTimes(1);
});
