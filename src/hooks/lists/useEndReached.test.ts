import { act } from '@testing-library/react';

import { queryClient } from '#/core/query/queryClient';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { getNextPageIndexParam } from '#/transformers/paging/paging';
import { usePagedList } from './usePagedList';

jest.useFakeTimers();

const ANSWER_MS = 5;
/** Also for one that fails, and is asked for again. */
const SETTLED_MS = 1000;
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const answer = (rows: string[]) =>
  new Promise<string[]>((resolve) => setTimeout(() => resolve(rows), ANSWER_MS));

async function renderList(fetchPage: (page: number) => Promise<string[]>) {
  queryClient.clear();
  const { result } = renderAppHook(() =>
    usePagedList({
      queryKey: ['rows'],
      fetchPage,
      getNextSkip: getNextPageIndexParam,
      complaint: 'Error fetching rows',
    }),
  );
  await wait(SETTLED_MS);
  return {
    query: () => result.current,
    rows: () => result.current.data?.pages.flat(),
    async reachEnd() {
      act(() => {
        result.current.fetchNextPage();
        result.current.fetchNextPage();
      });
      await wait(SETTLED_MS);
    },
  };
}

it('loads each page once, until one is empty', async () => {
  const fetchPage = jest.fn((page: number) => answer(page < 2 ? [`row ${page}`] : []));
  const list = await renderList(fetchPage);
  await list.reachEnd();
  await list.reachEnd();
  await list.reachEnd();

  expect(fetchPage.mock.calls).toEqual([[0], [1], [2]]);
  expect(list.rows()).toEqual(['row 0', 'row 1']);
});

it('keeps the rows when a page fails and asks for it again at the next end', async () => {
  const fetchPage = jest.fn((page: number) => answer([`row ${page}`]));
  const list = await renderList(fetchPage);
  const offline = new Error('offline');
  fetchPage.mockRejectedValueOnce(offline).mockRejectedValueOnce(offline);
  await list.reachEnd();
  expect(list.query().isFetchNextPageError).toBe(true);
  expect(list.rows()).toEqual(['row 0']);

  await list.reachEnd();
  expect(list.rows()).toEqual(['row 0', 'row 1']);
});

it('lets a refetch finish before it asks for the page after it', async () => {
  const fetchPage = jest.fn((page: number) => answer([`row ${page}`]));
  const list = await renderList(fetchPage);
  fetchPage.mockImplementation((page) => answer([`fresh ${page}`]));
  act(() => void list.query().refetch());
  await wait(0);
  expect(list.query().isFetching).toBe(true);
  await list.reachEnd();

  expect(list.rows()).toEqual(['fresh 0', 'fresh 1']);
});
