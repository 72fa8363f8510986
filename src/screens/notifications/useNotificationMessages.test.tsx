import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';

import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { queryClient } from '#/core/query/queryClient';
import * as user from '#/hooks/user/useUser';
import { useNotificationMessages } from './useNotificationMessages';

jest.mock('expo-crypto', () => ({ randomUUID: () => 'device-1' }));
jest.mock('#/api/oblune/oblune-client/obluneFetch', () => ({ obluneFetch: jest.fn() }));

it('keeps the older messages that were scrolled to when the recent ones are read again', async () => {
  jest.spyOn(user, 'useActiveProfileId').mockReturnValue(7);
  let oldest = [30, 29];
  const answer = ({ period, cursor }: { period: string; cursor?: number }) => {
    if (period !== 'Old') return [];
    return (cursor ? [cursor - 1] : oldest).map((id) => ({ id }));
  };
  jest
    .mocked(obluneFetch)
    .mockImplementation(
      (_document, variables) => async () => ({ messages: answer(variables as never) }) as never,
    );
  const { result } = renderHook(useNotificationMessages, {
    wrapper: ({ children }: PropsWithChildren) => (
      <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
    ),
  });
  const readIds = () => result.current.sections.older.map(({ id }) => id);

  await waitFor(() => expect(readIds()).toEqual([30, 29]));
  await act(async () => void (await result.current.nextPage.fetchNextPage()));
  await act(() => result.current.pull.onRefresh());
  expect(readIds()).toEqual([30, 29, 28]);

  oldest = [31, 30];
  await act(() => result.current.pull.onRefresh());
  expect(readIds()).toEqual([31, 30]);
});
