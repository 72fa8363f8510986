import { walk } from '../walk';

const EMAIL = 'ravi@oblune.test';

walk('somebody with open questions is led through them', { as: EMAIL }, async ({ phone, control }) => {
  await phone.find('tab', 'Feed');
  await control('onboarding', { email: EMAIL, steps: ['Educational', 'Status'] });
}).again(async ({ phone, control, step }) => {
  await step('what the app is', async () => {
    for (const lesson of ['Meet New Music Friends', 'Collect Lathmarks', 'Show Your Music Taste']) {
      await phone.find('heading', lesson);
      await phone.wait(100);
      await phone.press('button', 'Continue');
    }
  });
  await step('a status, and then the app', async () => {
    await phone.find('heading', 'Add a status');
    // Pages that have just come to rest take no taps.
    await phone.wait(100);
    await phone.press('button', 'Trade you a song');
    await control('onboarding', { email: EMAIL });
    await phone.press('button', 'Continue');
    await phone.find('tab', 'Feed');
  });
});
