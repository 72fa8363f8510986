import type { secureStore as androidStore } from './index';

const mockStored = new Map<string, string>();

jest.mock('expo-secure-store', () => ({
  getItem: (key: string) => mockStored.get(key) ?? null,
  setItem: (key: string, value: string) => mockStored.set(key, value),
  async deleteItemAsync(key: string) {
    mockStored.delete(key);
    throw new Error('Could not delete the item from SecureStore');
  },
}));

const { secureStore } = jest.requireActual<{ secureStore: typeof androidStore }>('./index.ts');

test('whoever signs out on a full phone is signed out', async () => {
  secureStore.setItem('tokens', 'Ada’s');
  await expect(secureStore.deleteItem('tokens')).rejects.toThrow('Could not delete');
  expect(secureStore.getItem('tokens')).toBeNull();
});
