import { onlineManager } from '@tanstack/react-query';
import { act, waitFor } from '@testing-library/react';

import { renderAppHook } from '#/hooks/testing/renderAppHook';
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
  await waitFor(() => expect(result.current.isLoadingError).toBe(true), { timeout: 3000 });
  const before = fetchPage.mock.calls.length;
  await act(async () => result.current.refresh());
  await waitFor(() => expect(fetchPage.mock.calls.length).toBeGreaterThan(before));
  await waitFor(() => expect(result.current.isLoadingError).toBe(true), { timeout: 3000 });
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
