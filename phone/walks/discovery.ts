import { walk } from '../walk';

walk(
  'a friend from the deck, and one from the requests',
  { as: 'ravi@oblune.test' },
  async ({ phone, step }) => {
    await step('a card is skipped and taken back', async () => {
      await phone.press('tab', 'Home');
      await phone.find('button', 'Freya Holm');
      await phone.press('button', 'Skip');
      await phone.find('button', 'Lou Marchand');
      await phone.press('button', 'Rewind');
      await phone.find('button', 'Freya Holm');
    });
    await step('somebody is asked', async () => {
      await phone.press('button', 'Add Friend');
      await phone.find('button', 'Lou Marchand');
    });
    await step('the deck only shows people whom the filters allow', async () => {
      await phone.press('button', 'Filter');
      await phone.press('button', 'Male');
      await phone.press('button', 'Apply');
      await phone.find('button', 'Kenji Mori');
    });
    await step('a request is accepted', async () => {
      await phone.press('tab', /^Activity/);
      await phone.press('tab', /^Friends/);
      await phone.press('button', 'Accept Celeste Aubry');
      await phone.find('button', 'Celeste Aubry');
    });
    await step('a search finds a room', async () => {
      await phone.press('tab', 'Home');
      await phone.press('button', 'Search');
      await phone.type('Search for Chatrooms to join', 'low');
      await phone.see('Low Tides');
    });
    await step('the keyboard comes back to a field that has kept the focus', async () => {
      await phone.setAppState('background');
      await phone.setAppState('active');
      await phone.press('button', 'Clear text');
      await phone.until('the keyboard', phone.hasKeyboard);
    });
  },
);
