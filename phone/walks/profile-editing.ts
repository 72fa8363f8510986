import { walk } from '../walk';

walk(
  'one’s own profile, and who looked at it',
  { as: 'ravi@oblune.test' },
  async ({ phone, bridge, control, step }) => {
    await step('the form saves what was typed, and opens with it again', async () => {
      await phone.find('tab', 'Feed');
      await bridge('navigate', 'EditProfile');
      await phone.type('Display Name', 'Ravi of the Low Notes');
      await control('next', { operation: 'UpdateProfile', answer: 'fail' });
      await phone.press('button', 'Save changes');
      await phone.until('the notice of the failure', () => phone.toasts.length > 0);
      const name = await phone.find('textbox', 'Display Name');
      if (name.family.animated?.text !== 'Ravi of the Low Notes') throw new Error('What was typed has gone');
      await phone.press('button', 'Save changes');
      await phone.find('tab', 'For You');
      await bridge('navigate', 'EditProfile');
      await phone.find('button', 'Gender, Male');
    });
    await step('a city is found and saved', async () => {
      await phone.press('button', /^City/);
      await phone.type('City', 'Porto');
      await phone.press('button', 'Porto, Portugal');
      await phone.press('button', 'Save');
      await phone.find('button', 'City, 🇵🇹 Porto');
    });
    await step('a prompt is answered with a song', async () => {
      await bridge('navigate', 'Prompt', { screen: 'SelectPrompt' });
      await phone.press('button', '☕ First song of the morning');
      await phone.press('link', 'Last Train Home, Mira Sol');
      await phone.press('button', 'Save');
      await phone.find('button', 'City, 🇵🇹 Porto');
    });
    await step('the viewers are listed, and one of them opens', async () => {
      await bridge('navigate', 'Viewers');
      await phone.see('All viewers');
      await phone.press('link', 'Kenji Mori');
      await phone.see('Kenji Mori');
    });
  },
);
