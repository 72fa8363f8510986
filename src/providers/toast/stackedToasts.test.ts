import { addToast, removeToast, type StackedToast } from './stackedToasts';

const stackOf = (...keys: (string | undefined)[]): StackedToast[] =>
  keys.map((key, id) => ({ key, title: `${key}`, id, number: 10 + id }));

test.each([
  ['puts the newest in front', stackOf('b'), 'a', ['a', 'b']],
  ['shows a key once', stackOf('a', 'b'), 'b', ['a', 'b']],
  ['counts toasts without a key as the same', stackOf(undefined), undefined, [undefined]],
  ['refuses the seventh', stackOf('1', '2', '3', '4', '5', '6'), '7', ['1', '2', '3', '4', '5', '6']],
])('%s', (_case, stack, key, keys) => {
  const result = addToast(stack, { key, title: 'new' }, 99);
  expect(result.map((toast) => toast.key)).toEqual(keys);
  expect(result.map((toast) => toast.id)).toEqual(keys.map((_, id) => id));
});

test('closes the gap that a dismissed toast leaves', () => {
  expect(removeToast(stackOf('a', 'b', 'c'), 11)).toEqual([
    { key: 'a', title: 'a', id: 0, number: 10 },
    { key: 'c', title: 'c', id: 1, number: 12 },
  ]);
});
