import { walk } from '../walk';

const INES = 1002;

walk('a profile with its pages', { as: 'ravi@oblune.test' }, async ({ phone, bridge, step }) => {
  await step('the picture in the header leads to one’s own profile', async () => {
    await phone.press('button', 'Profile');
    await phone.find('button', 'Edit Profile');
    await phone.see('3rd listen 🌙');
  });
  await step('somebody else’s, with what both like', async () => {
    await bridge('navigate', 'Profile', { profileId: INES });
    await phone.find('heading', 'Ines Aguiar');
    await phone.see('87% similar');
  });
  await step('the tabs change the page', async () => {
    await phone.press('tab', 'Collection');
    await phone.find('heading', 'Collection');
  });
  await step('an artist can be followed and unfollowed', async () => {
    await bridge('navigate', 'Profile', { profileId: 1031, isArtist: true });
    await phone.press('button', 'Follow');
    // Any sooner, it would be the second tap of a double tap.
    await phone.press('button', 'Following', { hold: 300 });
    await phone.press('button', 'Unfollow');
    await phone.find('button', 'Follow');
  });
});
