import type { InfiniteData } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';

import { BlockStatus } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { queryClient } from '#/core/query/queryClient';
import { PerhapsMadeError } from '#/core/session/currentSession';
import { alert } from '#/platform/dialogs';
import { useBlockedState, type BlockedProfile } from './useBlockedState';

jest.mock('#/api/oblune/oblune-client/obluneFetch', () => ({ obluneFetch: jest.fn() }));
jest.mock('#/platform/dialogs', () => ({ alert: jest.fn() }));

const request = jest.fn();
const person = (blockStatus: BlockStatus | null) => ({ id: 7, handle: 'ada', blockStatus }) as BlockedProfile;
const LIST = ['GetBlockedProfiles', { profileId: 1 }];
const listed = () => queryClient.getQueryData<InfiniteData<BlockedProfile[]>>(LIST)!.pages[0]![0]!;

beforeEach(() => {
  request.mockReset().mockResolvedValue({});
  jest.mocked(obluneFetch).mockReset().mockReturnValue(request);
  jest.mocked(alert).mockReset().mockResolvedValue(1);
});

it.each([
  ['unblocks after a question', BlockStatus.BIDIRECTIONAL, 1, true, [true, false]],
  ['keeps who stays blocked', BlockStatus.BLOCKING, 0, true, [true, true]],
  ['puts back who could not be unblocked', BlockStatus.BIDIRECTIONAL, 1, false, [true, true]],
  ['blocks at once', BlockStatus.BLOCKED_BY, null, true, [false, true]],
  ['puts back who could not be blocked', null, null, false, [false, false]],
  [
    'keeps who may have been unblocked before',
    BlockStatus.BLOCKING,
    1,
    new PerhapsMadeError(),
    [true, false],
  ],
])('%s', async (_name, status, answer, outcome, expected) => {
  jest.mocked(alert).mockResolvedValue(answer);
  if (outcome !== true) request.mockRejectedValue(outcome || new Error('No'));
  queryClient.setQueryData(LIST, { pages: [[person(status)]], pageParams: [0] });
  const { result } = renderHook(() => useBlockedState(1));
  const before = result.current.getIsBlocked(listed());
  await act(() => result.current.toggleBlockedState(listed()));
  expect([before, result.current.getIsBlocked(listed())]).toEqual(expected);
  expect(alert).toHaveBeenCalledTimes(answer === null ? 0 : 1);
});

it('answers a double tap once', async () => {
  const { result } = renderHook(() => useBlockedState(1));
  await act(async () => {
    void result.current.toggleBlockedState(person(null));
    await result.current.toggleBlockedState(person(null));
  });
  expect(request).toHaveBeenCalledTimes(1);
  expect(alert).not.toHaveBeenCalled();
});

it('shows it to whoever has left the list meanwhile', async () => {
  queryClient.setQueryData(LIST, { pages: [[person(BlockStatus.BLOCKING)]], pageParams: [0] });
  request.mockReturnValue(new Promise(() => {}));
  const { result } = renderHook(() => useBlockedState(1));
  await act(async () => void result.current.toggleBlockedState(listed()));
  expect(listed().blockStatus).toBeNull();
});
