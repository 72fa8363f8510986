import { walk } from '../walk';

walk('a post with a video', { as: 'ravi@oblune.test' }, async ({ phone, bridge, step }) => {
  const attach = async ({ hesitation = 0 } = {}) => {
    await phone.press('button', 'Photo');
    await phone.wait(hesitation);
    await phone.press('button', 'Video');
    await phone.find('button', 'Remove video');
  };
  await step('one is taken away while it is being made smaller, and another one comes', async () => {
    await phone.find('tab', 'Feed');
    await bridge('navigate', 'AddMusicFeedPostSheet', { screen: 'SelectMainType' });
    await phone.press('button', /^Post:/);
    await phone.find('heading', 'New Post');
    // Opened sooner than the text gets the focus, the choice isn't covered by the keyboard.
    await attach({ hesitation: 1000 });
    await phone.press('button', 'Remove video');
    await attach();
  });
  await step('it goes out', async () => {
    await phone.press('button', 'Select Artist');
    await phone.press('link', 'Mira Sol');
    await phone.type('Write something...', 'Front row');
    await phone.press('button', 'Post');
    await phone.see(/^Front row$/);
    await phone.find('button', /video/i);
  });
});
