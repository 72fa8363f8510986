import { act, waitFor } from '@testing-library/react';

import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { queryClient } from '#/core/query/queryClient';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import * as user from '#/hooks/user/useUser';
import { useNotificationMessages } from './useNotificationMessages';

jest.mock('#/api/oblune/oblune-client/obluneFetch', () => ({ obluneFetch: jest.fn() }));

const answerWith = (
  answer: (variables: { period: string; take: number; cursor?: number }) => number[] | null,
) =>
  jest.mocked(obluneFetch).mockImplementation((_document, variables) => async () => {
    const messages = answer(variables as never)?.map((id) => ({ id })) ?? null;
    return { messages } as never;
  });

beforeEach(() => {
  queryClient.clear();
  jest.spyOn(user, 'useActiveProfileId').mockReturnValue(7);
});

it('retries after an answer without a list, and shows a message once that has aged in between', async () => {
  answerWith(({ period }) => (period === 'New' ? null : []));
  const { result } = renderAppHook(useNotificationMessages);
  await waitFor(() => expect(result.current.isLoadingError).toBe(true));

  answerWith(({ period }) => (period === 'ThirtyDays' ? [3] : [4, 3]));
  await act(() => result.current.refetch());
  const readIds = () =>
    Object.values(result.current.sections).map((messages) => messages.map(({ id }) => id));
  await waitFor(() => expect(readIds()).toEqual([[4, 3], [], [], []]));
});

it('keeps the older messages that were scrolled to when the recent ones are read again', async () => {
  let oldest = [30, 29];
  answerWith(({ period, cursor }) => {
    if (period !== 'Old') return [];
    return cursor ? [cursor - 1] : oldest;
  });
  const { result } = renderAppHook(useNotificationMessages);
  const readIds = () => result.current.sections.older.map(({ id }) => id);

  await waitFor(() => expect(readIds()).toEqual([30, 29]));
  await act(async () => void (await result.current.fetchNextPage()));
  await act(() => result.current.pull.onRefresh());
  expect(readIds()).toEqual([30, 29, 28]);

  oldest = [31, 30];
  await act(() => result.current.pull.onRefresh());
  expect(readIds()).toEqual([31, 30]);
});

it('reads a long period to its end, and only then what is older', async () => {
  const ids: Record<string, number[]> = {
    SevenDays: Array.from({ length: 310 }, (_, index) => 400 - index),
    Old: [5, 4],
  };
  answerWith(({ period, take, cursor = Infinity }) =>
    (ids[period] ?? []).filter((id) => id < cursor).slice(0, take),
  );
  const { result } = renderAppHook(useNotificationMessages);
  await waitFor(() => expect(result.current.sections.sevenDays).toHaveLength(300));
  expect(result.current.sections.older).toEqual([]);

  while (result.current.hasNextPage) await act(async () => void (await result.current.fetchNextPage()));
  const { sevenDays, older } = result.current.sections;
  expect([...sevenDays, ...older].map(({ id }) => id)).toEqual([...ids.SevenDays!, ...ids.Old!]);
});
