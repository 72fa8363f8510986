import { getNextPageIndexParam, transformPaginatedDataFilterNull } from './paging';

it('goes on to the next page until one is empty', () => {
  expect(getNextPageIndexParam([1], [[1]])).toBe(1);
  expect(getNextPageIndexParam([], [[1], []])).toBeUndefined();
});

it('drops what transforms to nothing, and keeps the total', () => {
  const page = { data: [1, 0, 2], total: 30 };
  expect(transformPaginatedDataFilterNull(page, (entry) => (entry === 0 ? null : entry - 1))).toEqual({
    data: [0, 1],
    total: 30,
  });
});
