import { openStore } from './index.web';

afterEach(() => {
  jest.restoreAllMocks();
  localStorage.clear();
});

const refuse = () => {
  throw new DOMException('Full', 'QuotaExceededError');
};

test('with a full browser storage the newest value lasts for the run, and no older one returns', () => {
  const store = openStore('full');
  store.set('name', 'old');
  const setItem = jest.spyOn(Storage.prototype, 'setItem').mockImplementation(refuse);
  store.set('name', 'new');
  store.set('other', 'one');
  expect(store.getString('name')).toBe('new');
  expect(store.getAllKeys().toSorted()).toEqual(['name', 'other']);

  setItem.mockRestore();
  store.set('name', 'newest');
  expect(openStore('full').getString('name')).toBe('newest');
  store.delete('other');
  expect(store.getString('other')).toBeUndefined();
});

test('clearing one store leaves the others alone', () => {
  const [user, device] = [openStore('User'), openStore('Device')];
  user.set('key', 'user');
  device.set('key', 'device');
  user.clearAll();
  expect([user.getString('key'), device.getString('key')]).toEqual([undefined, 'device']);
});
