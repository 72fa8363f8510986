import type { GetGridQuery } from '#/api/oblune/graphql/generated';
import { gridChanges } from './gridChanges';
import { fillListForGridSpaces, getFirstAvailableGridPosition } from './gridSlots';
import type { Grid, TrackItem } from './types';

const wall = (...items: [itemReleaseId: number, position: number][]) =>
  ({
    grid: { gridId: 7, vinyls: items.map(([itemReleaseId, position]) => ({ itemReleaseId, position })) },
  }) as unknown as GetGridQuery;
const itemsOf = ({ grid }: GetGridQuery) =>
  grid.vinyls.map(({ itemReleaseId, position }) => [itemReleaseId, position]);
const track = { itemReleaseId: 9, releaseDate: '2026-01-02T00:00:00.000Z' } as unknown as TrackItem;

test.each([
  [
    'an item is added',
    gridChanges.add(wall([1, 0]), track, 3),
    [
      [1, 0],
      [9, 3],
    ],
  ],
  [
    'an item is replaced',
    gridChanges.replace(wall([1, 0], [2, 1]), track, 1),
    [
      [1, 0],
      [9, 1],
    ],
  ],
  [
    'an item is removed where it hangs',
    gridChanges.remove(wall([1, 0], [1, 4]), { itemReleaseId: 1, position: 4 }),
    [[1, 0]],
  ],
  [
    'a release that hangs twice is moved',
    gridChanges.replaceAll(wall([1, 0], [2, 1], [1, 2]), [
      { itemReleaseId: 1, position: 5 },
      { itemReleaseId: 1, position: 6 },
    ]),
    [
      [2, 1],
      [1, 5],
      [1, 6],
    ],
  ],
])('%s', (_name, changed, expected) => expect(itemsOf(changed)).toEqual(expected));

test('a track whose date can’t be read can hang on the wall', () => {
  const undated = { ...track, releaseDate: new Date('soon') };
  expect(gridChanges.add(wall(), undated, 0).grid.vinyls[0]!.releaseDate).toBe('');
});

test('each item stands in its cell, and the first free one is found', () => {
  const items = [5, 0, 15, 0].map((position, id) => ({ position, id }));
  const cells = fillListForGridSpaces(items);
  expect(cells).toHaveLength(15);
  expect([cells[0]?.id, cells[1], cells[5]?.id]).toEqual([1, null, 0]);

  const gridOf = (count: number) =>
    ({ vinyls: Array.from({ length: count }, (_, position) => ({ position })) }) as unknown as Grid;
  expect([0, 4, 15].map((count) => getFirstAvailableGridPosition(gridOf(count)))).toEqual([0, 4, null]);
  expect(getFirstAvailableGridPosition(null)).toBeNull();
});
