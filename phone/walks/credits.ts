import { walk } from '../walk';

walk(
  'a Blast from the earn page to its animation',
  { as: 'ravi@oblune.test', isSmall: true },
  async ({ phone, bridge, step }) => {
    await step('the earn page shows the balance and the products', async () => {
      await phone.find('tab', 'Feed');
      await bridge('navigate', 'EarnCredits', { source: 'userMenu' });
      await phone.see('Boost your experience');
      await phone.press('button', /Blast/);
      await phone.see('Send a Blast');
    });
    await step('its sheet closes when it is pulled down by its text', async () => {
      await phone.drag(await phone.find('heading', 'Send a Blast'), 0, 100);
      await phone.until('the sheet has gone', () => phone.all('heading', 'Send a Blast').length === 0);
      await phone.press('button', /Blast/);
    });
    await step('it is sent for credits', async () => {
      await phone.type('Send a message...', 'Low Tides on Friday. Who’s in?');
      await phone.press('button', /SEND BLAST/);
      await phone.see('Blast sent!');
    });
    await step('its end leads back, and the balance has shrunk', async () => {
      await phone.see('190');
    });
    await step('a sheet whose contents fail offers another try', async () => {
      await bridge('navigate', 'Wallet');
      await phone.press('button', 'Try again');
      await phone.find('button', 'Try again');
      phone.errors.length = 0;
    });
  },
);

walk(
  'countdowns where animations are switched off, and after a sleep',
  { as: 'ines@oblune.test', isStill: true },
  async ({ phone, bridge, step }) => {
    const showTime = (time: RegExp) =>
      phone.until(`${time}`, () =>
        phone.all('textbox', 'left').some(({ family }) => time.test(String(family.animated?.text))),
      );
    await step('the messaging rules give time to read', async () => {
      await phone.press('tab', /^Chats/);
      await phone.find('heading', 'Messaging Rules');
      await phone.wait(1500);
      const { props } = await phone.find('button', 'Continue');
      if (!props.accessibilityState?.disabled) throw new Error('They can be left at once');
      await phone.back();
    });
    await step('a Vuviv runs', async () => {
      await phone.find('tab', 'Feed');
      await bridge('navigate', 'Vuviv');
      await phone.press('button', 'LAUNCH NOW');
      await phone.see('Keep on adding!');
      await showTime(/^09:/);
    });
    await step('what the phone slept through has gone', async () => {
      await phone.sleep(5 * 60_000);
      await showTime(/^04:/);
      await phone.sleep(5 * 60_000);
      await phone.find('button', /LAUNCH/i);
    });
    await step('whoever waits for a life can invite friends meanwhile', async () => {
      await phone.back();
      const header = { variant: 'musicQuizLives', nextLifeAt: Date.now() + 600_000 };
      await bridge('navigate', 'InviteFriendsSheet', { source: 'musicQuiz', header });
      await phone.wait(1500);
      await phone.see('Next life in');
    });
  },
);
