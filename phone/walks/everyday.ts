import { listenTo } from '../listenTo';
import { walk } from '../walk';

walk('from the first start to signing out', async ({ phone, bridge, signIn, step }) => {
  const { hear, sounding } = listenTo(phone);

  await step('the landing screen, the splash screen gone', async () => {
    await phone.find('button', 'Continue With Email');
    await phone.until('the splash screen gone', () => !phone.hasSplash);
  });
  await step('sign in, reach the tabs', () => signIn());
  await step('each tab', async () => {
    // The chats begin with rules that take time to read.
    for (const name of ['Home', 'Quiz', 'Activity', 'Feed']) {
      const tab = new RegExp(`^${name}`);
      await phone.press('tab', tab);
      await phone.until(`${name} chosen`, () => phone.all('tab', tab)[0]?.props.accessibilityState?.selected);
    }
  });
  await step('the notifications, and back', async () => {
    await phone.press('button', 'Notifications');
    await phone.find('link', /=ines followed you/);
    await phone.back();
    await phone.find('button', 'Notifications');
  });
  await step('the small player leaves the tabs free, also after a lock', async () => {
    await bridge('playTracks', [2017], 0);
    await phone.find('button', 'Pause');
    await phone.setAppState('background');
    await phone.wait(2500);
    await phone.setAppState('active');
    await phone.wait(1000);
    // What is drawn anew would lose what an animation had done.
    for (const name of ['Quiz', 'Feed']) {
      await phone.press('tab', new RegExp(`^${name}`));
      await phone.wait(500);
    }
  });
  await step('a track plays, pauses, gives way to the next', async () => {
    phone.trackLength = 2;
    await bridge('playTracks', [2011, 2005], 0);
    await hear(2011);
    await phone.press('button', 'Pause');
    await phone.until('silence', () => !sounding().length);
    await phone.press('button', 'Play');
    await hear(2005);
    await phone.until('its name on the lock screen', () => phone.lockScreen?.title === 'Palms');
  });
  await step('settings: a switch is kept by the backend', async () => {
    await bridge('navigate', 'Settings');
    await phone.press('button', 'Notifications');
    const isOn = () => phone.all('switch', 'New DMs')[0]?.props.accessibilityState?.checked;
    await phone.find('switch', 'New DMs');
    await phone.until(
      'the switch ready',
      () => !phone.all('switch', 'New DMs')[0]!.props.accessibilityState.disabled,
    );
    const before = isOn();
    await phone.press('switch', 'New DMs');
    await phone.until('the switch turned', () => isOn() === !before);
    await phone.back();
    await phone.find('heading', 'Settings');
  });
  await step('going back from a question leaves its page open', async () => {
    await bridge('navigate', 'SettingsAccount');
    await phone.press('button', 'Delete your account');
    await phone.find('button', 'Nevermind');
    await phone.back();
    await phone.find('button', 'Delete your account');
    await phone.back();
  });
  await step('a sheet opens and closes', async () => {
    await bridge('navigate', 'ConnectMusicSheet');
    await phone.find('heading', 'Connect Your Music');
    await phone.back();
    await phone.until('the sheet gone', () => phone.all('heading', 'Connect Your Music').length === 0);
  });
  await step('a toast is swiped away', async () => {
    await bridge('showToast', { title: 'Hello', autodismiss: false });
    await phone.drag(await phone.find('status', 'Hello'), -200, 0);
    await phone.until('the toast gone', () => phone.all('status', 'Hello').length === 0);
  });
  await step('sign out: no secret left, silence', async () => {
    await bridge('playPreview', phone.players[0]!.source);
    await phone.until('a preview', () => sounding().length);
    await phone.press('button', 'Log out');
    await phone.find('button', 'Continue With Email');
    const holdsNothing = (value: string) => ['{}', '[]'].includes(value);
    await phone.until('no secret left', () => [...phone.secrets.values()].every(holdsNothing));
    await phone.until('silence', () => !sounding().length);
    // What a headset's buttons do.
    phone.players[0]!.emit('nextTrack');
    phone.players.forEach((player) => player.play());
    await phone.wait(200);
    if (sounding().length) throw new Error('The player goes on after signing out');
  });
});
