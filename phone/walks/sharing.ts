import { walk } from '../walk';

const PROFILE = {
  contentVariant: 'profile',
  sourceScreen: 'public-profile',
  deeplinkGenerationData: { publicProfileId: 1005 },
  deeplinkShareData: { shareTitle: 'Theo' },
};

walk(
  'a profile goes into a chat and out of the app',
  { as: 'ravi@oblune.test' },
  async ({ phone, bridge, step }) => {
    await step('into a chat, with a message', async () => {
      await phone.find('tab', 'Feed');
      await bridge('navigate', 'Share', PROFILE);
      await phone.press('checkbox', '=ines');
      await phone.type('Write a message...', 'Meet Theo');
      await phone.press('button', 'Send');
      await phone.see('Message sent');
    });
    await step('to an app that isn’t there', async () => {
      phone.answers.unopened.add('com.whatsapp');
      await bridge('navigate', 'Share', PROFILE);
      await phone.press('button', 'WhatsApp');
      await phone.see('This app isn’t installed');
    });
    await step('an invitation by the system’s own sheet', async () => {
      await bridge('navigate', 'InviteFriendsSheet', {
        context: 'ProfileViewers',
        header: { variant: 'default', icon: '👀', title: 'See who viewed you', subtitle: 'Invite friends' },
      });
      await phone.press('button', 'Invite Now');
      await phone.until('the invitation is shared', () => phone.shared.length > 0);
    });
    await step('a collected release into a story, and into the gallery', async () => {
      await bridge('navigate', 'ShareItemModal', { itemReleaseId: 52001 });
      await phone.press('button', 'Share your support');
      await phone.press('button', 'Instagram');
      await phone.until('the story is taken', () => phone.shared.at(-1).app === 'com.instagram.android');
      await phone.press('button', 'Download');
      await phone.until('the picture is saved', () => phone.gallery.length === 1);
    });
  },
);
