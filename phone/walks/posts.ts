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

walk('a song from its sheet', { as: 'ravi@oblune.test' }, async ({ phone, bridge, step }) => {
  const findSheet = () => phone.all(null).find(({ props }) => props.stackPresentation === 'formSheet');
  await phone.find('tab', 'Feed');
  await step('the second tap of a double tap falls beside the sheet, which stays', async () => {
    await bridge('navigate', 'CreateMusicFeedPostSelectTrack', {});
    phone.tell(await phone.until('the sheet', findSheet), 'topDismissed', { dismissCount: 1 });
    // The navigator takes the sheet for closed.
    await phone.until('a complaint', () => phone.errors.length > 0);
    phone.errors.length = 0;
  });
  await step('its list is scrolled down and up again, and a pull closes it then', async () => {
    const song = await phone.until('songs', () => phone.all('link', /, /)[4]);
    const pull = (dy: number) => phone.drag(song, 0, dy);
    await pull(-150);
    await pull(150);
    await phone.find('textbox', 'Select a song');
    await pull(150);
    await phone.until('the sheet has gone', () => !findSheet());
  });
});
