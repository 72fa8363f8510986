import { act, renderHook } from '@testing-library/react';

import { useReadState } from './useReadState';

test('a search that is late doesn’t fail the next one', () => {
  jest.useFakeTimers();
  const search = (query: string) => ({ data: undefined, error: null, query, refetch() {} });
  const { result, rerender } = renderHook(useReadState, { initialProps: search('mir') });
  act(() => jest.advanceTimersByTime(13_000));
  expect(result.current).toBe('failed');
  rerender(search('mira'));
  expect(result.current).toBe('waiting');
});
