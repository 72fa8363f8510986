import type { imagePicker as androidPicker } from './index';

const phone = { quality: 0, mimeType: '' };
const HEAVY = 12_000_000;

jest.mock('expo-image-picker', () => ({
  CameraType: {},
  async launchImageLibraryAsync({ quality }: { quality: number }) {
    phone.quality = quality;
    return { assets: [{ uri: 'file:///1', mimeType: phone.mimeType, fileSize: HEAVY, width: 1, height: 1 }] };
  },
}));
jest.mock('./forgetPlace', () => ({}));
jest.mock('#/platform/files', () => ({ files: { size: async () => 400_000 } }));

const { imagePicker } = jest.requireActual<{ imagePicker: typeof androidPicker }>('./index.ts');

test.each([
  ['image/heic', 'image/jpeg'],
  ['image/webp', 'image/jpeg'],
  ['image/png', 'image/png'],
])('%s from the gallery arrives as %s, with the size of its copy', async (original, mimeType) => {
  phone.mimeType = original;
  const [photo] = await Promise.all(await imagePicker.pickImages({ limit: 5, quality: 1 }));
  expect(photo).toMatchObject({ mimeType, sizeBytes: 400_000 });
  // Else the original itself would be handed over.
  expect(phone.quality).toBeLessThan(1);
});
