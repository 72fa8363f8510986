import type { secureStore as androidStore } from './index';

const mockStored = new Map<string, string>();
const mockSetItem = jest.fn((key: string, value: string) => void mockStored.set(key, value));

jest.mock('expo-secure-store', () => ({
  getItem: (key: string) => mockStored.get(key) ?? null,
  setItem: (key: string, value: string) => mockSetItem(key, value),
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

test('new tokens that the phone can’t keep are used all the same, since the old ones have ended', () => {
  secureStore.setItem('tokens', 'old');
  mockSetItem.mockImplementationOnce(() => {
    throw new Error('Could not encrypt the value for SecureStore');
  });
  expect(() => secureStore.setItem('tokens', 'new')).toThrow('Could not encrypt');
  expect(secureStore.getItem('tokens')).toBe('new');
});
