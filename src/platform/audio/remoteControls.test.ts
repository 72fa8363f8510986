import type { CreateRemoteControls } from './remoteControls.types';

const {
  createRemoteControls,
}: { createRemoteControls: CreateRemoteControls } = require('./remoteControls.ts');

test.each([
  ['https://covers.test/1.jpg', 'https://covers.test/1.jpg'],
  ['', undefined],
  ['1.jpg', undefined],
])('the lock screen gets the cover “%s” as %s, since Android throws at what is no URL', (artwork, shown) => {
  const player = { addListener() {}, setActiveForLockScreen: jest.fn() };
  const track = { url: '', title: 'Palms', artist: 'Mira Sol', artwork, duration: 1 };
  createRemoteControls(player as any, () => {}).show(track);
  expect(player.setActiveForLockScreen.mock.calls[0][1].artworkUrl).toBe(shown);
});

test('the player stays on the lock screen from one track to the next', () => {
  const did: string[] = [];
  const player = {
    addListener() {},
    replace() {},
    setActiveForLockScreen: () => did.push('appears'),
    updateLockScreenMetadata: ({ title }: { title: string }) => did.push(title),
    clearLockScreenControls: () => did.push('goes'),
  };
  const controls = createRemoteControls(player as any, () => {});
  const show = (title: string) => controls.show({ url: '', title, artist: '', artwork: '', duration: 1 });
  show('Palms');
  show('Diver');
  controls.hide();
  show('Palms');
  expect(did).toEqual(['appears', 'Diver', 'goes', 'appears']);
});
