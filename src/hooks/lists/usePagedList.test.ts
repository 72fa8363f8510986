import { onlineManager } from '@tanstack/react-query';
import { act, waitFor } from '@testing-library/react';

import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { getNextSkipOf, getNextSkipParam } from '#/transformers/paging/paging';
import { readEach } from '#/transformers/readEach';
import { usePagedList } from './usePagedList';

it('is no empty list once a refresh has failed as well', async () => {
  const fetchPage = jest.fn().mockRejectedValue(new Error('Nothing answers'));
  const { result } = renderAppHook(() =>
    usePagedList({
      queryKey: ['rooms'],
      fetchPage,
      getNextSkip: () => undefined,
      complaint: '',
      refreshDelayMs: 0,
    }),
  );
  await waitFor(() => expect(result.current.isLoadingError).toBe(true));
  const before = fetchPage.mock.calls.length;
  await act(async () => result.current.refresh());
  await waitFor(() => expect(fetchPage.mock.calls.length).toBeGreaterThan(before));
  await waitFor(() => expect(result.current.isLoadingError).toBe(true));
  expect(result.current.data).toBeUndefined();
});

it.each([
  ['opened again, it begins with its first page', { isShownElsewhere: false, isOnline: true }, [0]],
  ['a list that lies beneath keeps its pages', { isShownElsewhere: true, isOnline: true }, [0, 1, 2]],
  ['offline, it shows all that is held', { isShownElsewhere: false, isOnline: false }, [0, 1, 2]],
])('%s', async (what, { isShownElsewhere, isOnline }, shown) => {
  const open = () =>
    renderAppHook(() =>
      usePagedList({
        queryKey: ['rooms', what],
        fetchPage: async (page) => page,
        getNextSkip: (last) => last + 1,
        complaint: '',
      }),
    );
  const { result, unmount } = open();
  for (const count of [1, 2, 3]) {
    await waitFor(() => expect(result.current.data?.pages).toHaveLength(count));
    if (count < 3) act(() => result.current.fetchNextPage());
  }
  if (!isShownElsewhere) unmount();
  onlineManager.setOnline(isOnline);
  const again = open();
  await act(async () => {});
  expect(again.result.current.data?.pages).toEqual(shown);
  onlineManager.setOnline(true);
});

const ROOMS = [{ name: 'a' }, null, ...'bcdefghijklmnopqrstuvwxyz'].map((room) =>
  typeof room === 'string' ? { name: room } : room,
);

it.each([
  [
    'a list',
    {
      fetchPage: async (skip: number) => readEach(ROOMS.slice(skip, skip + 20), (room) => room!.name),
      getNextSkip: getNextSkipOf(20),
    },
  ],
  [
    'a counted list',
    {
      fetchPage: async (skip: number) => ({
        data: readEach(ROOMS.slice(skip, skip + 20), (room) => room!.name),
        total: ROOMS.length,
      }),
      getNextSkip: getNextSkipParam,
    },
  ],
])('what can’t be read neither takes %s with it, nor ends it early', async (what, pages) => {
  const { result } = renderAppHook(() =>
    usePagedList<any>({ queryKey: ['broken', what], complaint: '', ...(pages as any) }),
  );
  await waitFor(() => expect(result.current.hasNextPage).toBe(true));
  act(() => result.current.fetchNextPage());
  await waitFor(() => expect(result.current.data?.pages).toHaveLength(2));
  const names = result.current.data?.pages.flatMap((page) => page.data ?? page);
  expect([names?.join(''), result.current.hasNextPage]).toEqual(['abcdefghijklmnopqrstuvwxyz', false]);
});
