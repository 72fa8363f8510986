import { listenTo } from '../listenTo';
import { walk } from '../walk';

const [DIVER, PALMS, SPIN, MISSING] = [2011, 2005, 2017, 2023];

walk(
  'the queue plays on, whatever comes between',
  { as: 'ravi@oblune.test' },
  async ({ phone, bridge, step }) => {
    const { sounding, hear } = listenTo(phone);
    await phone.find('tab', 'Feed');

    await step('the system pauses, the lock screen plays', async () => {
      await bridge('playTracks', [DIVER, PALMS], 0);
      await hear(DIVER);
      const [player] = phone.players;
      player!.pause();
      await phone.find('button', 'Play');
      player!.play();
      await phone.find('button', 'Pause');
    });
    await step('the lock screen leads from track to track, and not beyond the ends', async () => {
      await phone.setAppState('background');
      for (const [button, track] of [
        ['previousTrack', DIVER],
        ['nextTrack', PALMS],
        ['nextTrack', PALMS],
        ['previousTrack', DIVER],
      ] as const) {
        phone.players[0]!.emit(button);
        await phone.wait(200);
        await hear(track);
      }
      await phone.setAppState('active');
    });
    await step('the next track comes while the app is away', async () => {
      phone.trackLength = 1;
      await bridge('playTracks', [SPIN, PALMS], 0);
      await phone.setAppState('background');
      await hear(PALMS);
      await phone.until('its name on the lock screen', () => phone.lockScreen?.title === 'Palms');
      await phone.setAppState('active');
    });
    await step('a missing track is silent, and the next one plays', async () => {
      phone.trackLength = 30;
      await bridge('playTracks', [MISSING, DIVER], 0);
      await phone.until('silence', () => sounding().length === 0);
      await phone.find('button', /^Three Rings/);
      await bridge('tapTrack', 1);
      await hear(DIVER);
      phone.players[0]!.emit('previousTrack');
      await phone.until('silence', () => sounding().length === 0);
      phone.players[0]!.emit('nextTrack');
      await hear(DIVER);
    });
    await step('a preview that still loads waits for the app', async () => {
      void bridge('playPreview', phone.players[0]!.source);
      await phone.setAppState('background');
      await phone.wait(200);
      if (sounding().length) throw new Error('It sounds while the app is away');
      await phone.setAppState('active');
      await hear(DIVER);
    });
    await step('it ends with its screen when the app is closed and opened anew', async () => {
      await phone.openAnew('oblune://shortcut/notification-preferences');
      await phone.find('switch', 'New DMs');
      await phone.until('silence', () => sounding().length === 0);
    });
    await step('another app’s music goes on after a preview, but not after ours', async () => {
      const [player] = phone.players;
      const pressPreview = () => void bridge('playPreview', player!.source);
      const expectOther = (state: typeof phone.otherMusic) =>
        phone.until(`the other music: ${state}`, () => phone.otherMusic === state);
      phone.otherMusic = 'plays';
      pressPreview();
      await expectOther('waits');
      pressPreview();
      await expectOther('plays');
      // On the lock screen.
      player!.play();
      await expectOther('stopped');
    });
    await step('closed from the recent apps, it leaves the lock screen', async () => {
      phone.players[0]!.emit('taskRemoved');
      await phone.until('silence', () => sounding().length === 0 && phone.lockScreen === null);
    });
  },
);
