import { walk } from '../walk';

walk(
  'a post about an artist, with a friend in it',
  { as: 'ravi@oblune.test' },
  async ({ phone, bridge, step }) => {
    await step('the kind of post leads to its form', async () => {
      await phone.find('tab', 'Feed');
      await bridge('navigate', 'AddMusicFeedPostSheet', { screen: 'SelectMainType' });
      await phone.press('button', /^Post:/);
      await phone.find('heading', 'New Post');
    });
    await step('an artist is chosen', async () => {
      await phone.press('button', 'Select Artist');
      await phone.press('link', 'Mira Sol');
      await phone.find('button', 'Mira Sol');
    });
    await step('a friend is mentioned, and the post goes out', async () => {
      // Letter by letter, as only a typed "=" begins a mention.
      for (const text of ['Hear this ', 'Hear this =', 'Hear this =ines']) {
        await phone.type('Write something...', text);
      }
      await phone.press('option', /^=ines/);
      await phone.press('button', 'Post');
      await phone.see(/^Hear this/);
    });
  },
);
