import { act } from '@testing-library/react';

import { queryClient } from '#/core/query/queryClient';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { useMusicFeedTrack } from './useMusicFeedTrack';

test('a tapped song shows as playing while it is read, and no longer once that has failed', async () => {
  let fail = (_error: Error) => {};
  const reading = new Promise((_, reject) => (fail = reject));
  jest.spyOn(queryClient, 'fetchQuery').mockReturnValue(reading);
  const showToast = jest.fn();
  const { result } = renderAppHook(() => useMusicFeedTrack({ itemId: 1, itemReleaseId: 2 }), { showToast });
  await act(async () => result.current.onPressPlayOrPauseIcon());
  expect(result.current.isPlaying).toBe(true);
  await act(async () => fail(new Error('Network Error')));
  expect([result.current.isPlaying, showToast.mock.calls.length]).toEqual([false, 1]);
});
