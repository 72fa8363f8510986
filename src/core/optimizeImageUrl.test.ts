import { AppConstants } from '#/core/settings/AppConstants';
import { optimizeImageUrl } from './optimizeImageUrl';

const uri = 'http://files.test/a b.jpg?x=1&y=2';
const through = (width: number) => expect.stringContaining(`=${encodeURIComponent(uri)}&w=${width}&q=100`);

test.each([
  ['snaps the width up', uri, 100, through(128)],
  ['keeps an offered width', uri, 256, through(256)],
  ['stops at the widest', uri, 9000, through(2048)],
  ['leaves an empty address', '', 100, ''],
  ['leaves a file of the device', 'file:///a.jpg', 100, 'file:///a.jpg'],
])('%s', (_case, address, w, expected) => expect(optimizeImageUrl({ uri: address, w })).toEqual(expected));

test('an optimised address passes unchanged', () => {
  const once = optimizeImageUrl({ uri, w: 100 });
  expect(optimizeImageUrl({ uri: once, w: 500 })).toBe(once);
});

test('without the service a picture comes from its own address', () => {
  jest.spyOn(AppConstants, 'optimizedMediaBaseUrl', 'get').mockReturnValue('');
  expect(optimizeImageUrl({ uri, w: 100 })).toBe(uri);
});
