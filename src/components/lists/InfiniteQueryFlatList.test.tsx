import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';

import { InfiniteQueryFlatList } from './InfiniteQueryFlatList';

test('a search that is late doesn’t fail the next one', async () => {
  jest.useFakeTimers();
  const listOf = (query: string) => (
    <InfiniteQueryFlatList
      of={{ data: undefined, error: null, refetch() {} }}
      query={query}
      waiting={<Text>waiting</Text>}
      empty={null}
      renderItem={null}
    />
  );
  const { rerender } = render(listOf('mir'));
  await act(() => jest.advanceTimersByTimeAsync(13_000));
  expect(screen.queryByText('waiting')).toBeNull();
  rerender(listOf('mira'));
  expect(screen.queryByText('waiting')).toBeTruthy();
});
