import { act, renderHook } from '@testing-library/react';

import { usePullToRefresh } from './usePullToRefresh';

it('spins while it waits for an answer, but not for a connection', async () => {
  let answer!: (rows: unknown) => void;
  const refetch = () => new Promise((resolve) => (answer = resolve));
  const { result, rerender } = renderHook(usePullToRefresh, { initialProps: { refetch, isPaused: false } });

  act(() => void result.current.onRefresh());
  expect(result.current.refreshing).toBe(true);
  rerender({ refetch, isPaused: true });
  expect(result.current.refreshing).toBe(false);

  rerender({ refetch, isPaused: false });
  await act(async () => answer([]));
  expect(result.current.refreshing).toBe(false);
});
