import { RESET } from 'jotai/utils';

import { AppAtomStore } from './AppAtomStore';
import { atomWithStorage } from './atomWithStorage';
import { AppStorage, DeviceStorage } from './stores';

const { get, set } = AppAtomStore;

test.each([
  ['nothing', undefined, 'initial'],
  ['damaged', '{"a":', 'initial'],
  ['null', 'null', null],
  ['a value', '{"a":1}', { a: 1 }],
])('the first read finds %s', (name, stored, value) => {
  if (stored !== undefined) AppStorage.set(name, stored);
  expect(get(atomWithStorage<unknown>(name, 'initial'))).toEqual(value);
});

test('each write is stored at once, and no value leaves no key', () => {
  const countAtom = atomWithStorage<number | undefined>('count', 1, 'DeviceStorage');
  const stored = () => DeviceStorage.getString('count');

  set(countAtom, (count) => count! + 1);
  expect([get(countAtom), stored()]).toEqual([2, '2']);
  set(countAtom, undefined);
  expect([get(countAtom), stored()]).toEqual([undefined, undefined]);
  set(countAtom, 5);
  set(countAtom, RESET);
  expect([get(countAtom), stored()]).toEqual([1, undefined]);
});
