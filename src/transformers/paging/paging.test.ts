import { getNextPageIndexParam, getNextSkipParam, transformPaginatedDataFilterNull } from './paging';

it('goes on to the next page until one is empty', () => {
  expect(getNextPageIndexParam([1], [[1]])).toBe(1);
  expect(getNextPageIndexParam([], [[1], []])).toBeUndefined();
});

it.each([
  ['a full page', [20], 45, 20],
  ['two of them', [20, 20], 45, 40],
  ['a short page', [20, 5], 45, undefined],
  ['the last entry', [20, 20], 40, undefined],
])('asks for more after %s', (_name, sizes, total, skip) => {
  const pages = sizes.map((size) => ({ data: Array.from({ length: size }), total }));
  expect(getNextSkipParam(pages.at(-1)!, pages)).toBe(skip);
});

it('drops what transforms to nothing, and keeps the total', () => {
  const page = { data: [1, 0, 2], total: 30 };
  expect(transformPaginatedDataFilterNull(page, (entry) => (entry === 0 ? null : entry - 1))).toEqual({
    data: [0, 1],
    total: 30,
  });
});
