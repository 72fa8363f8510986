import { QueryClient } from '@tanstack/react-query';
import { act } from '@testing-library/react';

import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { useEndReached } from './useEndReached';
import { usePaginatedProps } from './usePaginatedProps';

jest.useFakeTimers();

const ANSWER_MS = 5;
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const answer = (rows: string[]) =>
  new Promise<string[]>((resolve) => setTimeout(() => resolve(rows), ANSWER_MS));

async function renderList(fetchData: (page: number) => Promise<string[]>, initialPageNumber?: number) {
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  const { result } = renderAppHook(
    () => {
      const query = usePaginatedProps({ key: ['rows'], fetchData, initialPageNumber });
      return { query, reachEnd: useEndReached(query) };
    },
    { client },
  );
  expect(result.current.query.isLoadingInitialData).toBe(true);
  await wait(10 * ANSWER_MS);
  return {
    query: () => result.current.query,
    async reachEnd() {
      act(() => {
        result.current.reachEnd();
        result.current.reachEnd();
      });
      await wait(10 * ANSWER_MS);
    },
  };
}

it('loads each page once, from the first number on, until one is empty', async () => {
  const fetchData = jest.fn((page: number) => answer(page < 2 ? [`row ${page}`] : []));
  const list = await renderList(fetchData, 0);
  await list.reachEnd();
  await list.reachEnd();
  await list.reachEnd();

  expect(fetchData.mock.calls).toEqual([[0], [1], [2]]);
  expect(list.query().data).toEqual(['row 0', 'row 1']);
});

it('keeps the rows when a page fails and asks for it again at the next end', async () => {
  const fetchData = jest.fn((page: number) => answer([`row ${page}`]));
  const list = await renderList(fetchData);
  fetchData.mockRejectedValueOnce(new Error('offline'));
  await list.reachEnd();
  expect(list.query()).toMatchObject({ data: ['row 1'], isFetchNextPageError: true });

  await list.reachEnd();
  expect(list.query().data).toEqual(['row 1', 'row 2']);
});

it('lets a refetch finish before it asks for the page after it', async () => {
  const fetchData = jest.fn((page: number) => answer([`row ${page}`]));
  const list = await renderList(fetchData);
  fetchData.mockImplementation((page) => answer([`fresh ${page}`]));
  act(() => void list.query().refetch());
  await wait(0);
  expect(list.query()).toMatchObject({ isFetching: true, isLoadingInitialData: false });
  await list.reachEnd();

  expect(list.query().data).toEqual(['fresh 1', 'fresh 2']);
});
