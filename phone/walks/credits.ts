import { walk } from '../walk';

walk(
  'a Blast from the earn page to its animation',
  { as: 'ravi@oblune.test' },
  async ({ phone, bridge, step }) => {
    await step('the earn page shows the balance and the products', async () => {
      await phone.find('tab', 'Feed');
      await bridge('navigate', 'EarnCredits', { source: 'userMenu' });
      await phone.see('Boost your experience');
      await phone.press('button', /Blast/);
      await phone.see('Send a Blast');
    });
    await step('it is sent for credits', async () => {
      await phone.type('Send a message...', 'Low Tides on Friday. Who’s in?');
      await phone.press('button', /SEND BLAST/);
      await phone.see('Blast sent!');
    });
    await step('its end leads back, and the balance has shrunk', async () => {
      await phone.see('190');
    });
  },
);
