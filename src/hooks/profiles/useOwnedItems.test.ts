import { act, waitFor } from '@testing-library/react';

import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { queryClient } from '#/core/query/queryClient';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { useGetOwnedPaginatedTrackItems, useGetOwnedPaginatedTrackItemsInfinite } from './useOwnedItems';

const item = (id: number, type = 'Track') => ({
  id,
  itemReleaseId: id + 100,
  type,
  releaseDate: '2026-05-01T00:00:00.000Z',
  content: { url: 'https://oblune.test/1.mp3', duration: 60, provider: 'OBLUNE', providerItemId: null },
});

test('repeats and items of the other kind are left out, and never end the list early', async () => {
  const pages = [[item(1), item(1)], [item(8, 'Album'), item(9, 'Album')], [item(1), item(2)], [item(3)]];
  const skips: unknown[] = [];
  jest.spyOn(ObluneClient, 'graphqlPrivate').mockImplementation((_document, variables) => {
    const { skip } = variables as { skip: number };
    skips.push(skip);
    return (async () => ({ ownedPaginatedItems: { data: pages[skip / 2], total: 7 } })) as never;
  });
  const { result } = renderAppHook(useGetOwnedPaginatedTrackItemsInfinite, {
    initialProps: { profileId: 7, take: 2 },
  });
  for (let page = 1; page <= pages.length; page++) {
    await waitFor(() => expect(skips).toHaveLength(page));
    await waitFor(() => expect(result.current.isFetchingNextPage || result.current.isLoading).toBe(false));
    act(() => void result.current.fetchNextPage());
  }
  await waitFor(() => expect(result.current.hasNextPage).toBe(false));
  expect(skips).toEqual([0, 2, 4, 6]);
  expect(result.current.data.map(({ itemId }) => itemId)).toEqual([1, 2, 3]);
  expect(result.current.total).toBe(7);
});

test('a page that comes back from the phone’s storage has real dates', () => {
  const stored = JSON.parse(JSON.stringify({ ownedPaginatedItems: { data: [item(1)], total: 1 } }));
  queryClient.setQueryData(['GetOwnedPaginatedItems', { profileId: 7, resource: 'Track', take: 5 }], stored);
  const { result } = renderAppHook(useGetOwnedPaginatedTrackItems, {
    initialProps: { profileId: 7, take: 5 },
  });
  expect(result.current.data[0]!.releaseDate.getFullYear()).toBe(2026);
});

test.each([useGetOwnedPaginatedTrackItems, useGetOwnedPaginatedTrackItemsInfinite])(
  'a reader that is drawn again gets the same result',
  async (useItems) => {
    const answer = { ownedPaginatedItems: { data: [item(1)], total: 1 } };
    jest.spyOn(ObluneClient, 'graphqlPrivate').mockReturnValue((async () => answer) as never);
    const initialProps = { profileId: 7, take: 5 };
    const { result, rerender } = renderAppHook(useItems, { initialProps });
    await waitFor(() => expect(result.current.isSuccess).toBe(true));
    const before = result.current;
    rerender(initialProps);
    expect(result.current).toBe(before);
  },
);
