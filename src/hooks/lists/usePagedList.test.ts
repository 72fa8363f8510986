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
