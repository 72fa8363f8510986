import { Linking } from 'react-native';

import type { links as androidLinks } from './index';

jest.mock('expo-mail-composer', () => ({}));
jest.mock('#/platform/startLink', () => ({}));

const { links } = jest.requireActual<{ links: typeof androidLinks }>('./index.ts');

test('a link that the keyboard has begun with a capital can be opened', async () => {
  // Android compares the scheme letter by letter.
  jest.spyOn(Linking, 'canOpenURL').mockImplementation(async (url) => url.startsWith('https:'));
  expect(await links.canOpen('Https://example.com/Song?a=B')).toBe(true);
});
