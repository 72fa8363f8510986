import { walk } from '../walk';

const LISTENER = 'ravi@oblune.test';

walk('starts offline, and continues online', { as: LISTENER }, async ({ phone }) => {
  await phone.find('tab', 'Feed');
  await phone.wait(1500);
}).again({ isOffline: true }, async ({ phone }) => {
  await phone.find('tab', 'Feed');
  phone.setOnline(true);
  // What the user still has to do is asked first, and the screens are rebuilt.
  await phone.wait(500);
  await phone.press('button', 'Notifications');
  await phone.find('link', /=ines followed you/);
});

walk('starts on a full phone', { as: LISTENER, isFull: true }, async ({ phone }) => {
  await phone.find('tab', 'Feed');
});

walk('opens shortcuts and links while its script runs on', { as: LISTENER }, async ({ phone, bridge }) => {
  await phone.find('tab', 'Feed');
  await phone.wait(1500);
  await bridge('navigate', 'UserFeedback', { screen: 'SubmitFeedback', params: { source: 'shake' } });
  await phone.type('Please leave your comment', 'Half a thought');
  phone.openLink('oblune://profile?deep_link_sub3=1002');
  await phone.find('button', 'Keep writing');
  phone.openLink('oblune://shortcut/notification-preferences');
  await phone.find('switch', 'New DMs');
  await phone.openAnew('oblune://shortcut/submit-feedback');
  const { props } = await phone.find('textbox', 'Please leave your comment');
  if (props.text !== 'Half a thought') throw new Error('What was half written has gone');
  await phone.openAnew('oblune://profile?deep_link_sub3=1002');
  await phone.find('heading', '=ines');
  phone.openLink('oblune://profile?deep_link_sub3=1003');
  await phone.until('the next profile', () => phone.all('heading', '=ines').length === 0);
});

walk('opens what links name', { as: LISTENER }, async ({ phone }) => {
  await phone.find('tab', 'Feed');
  await phone.wait(1500);
}).again({ link: 'oblune://shortcut/notification-preferences' }, async ({ phone }) => {
  await phone.find('switch', 'New DMs');
  await phone.back();
  await phone.find('tab', 'Feed');
  phone.openLink('https://app.oblune.test/reset-password?code=1234&email=ravi%2Bnew%40oblune.test');
  await phone.find('heading', 'Reset Password');
});

walk(
  'keeps a link for after the sign-in',
  { link: 'oblune://profile?deep_link_sub3=1002' },
  async (walker) => {
    await walker.signIn();
    await walker.phone.find('heading', '=ines');
  },
);

walk('asks somebody who signs in on a new phone about notifications, once', async ({ phone, signIn }) => {
  phone.answers.refused.add('notifications');
  await signIn();
  await phone.until('the question', () => phone.asked.includes('notifications'));
  // Until the app has kept the answer.
  await phone.wait(2000);
}).again(async ({ phone }) => {
  await phone.find('tab', 'Feed');
  await phone.wait(1500);
  if (phone.asked.length > 0) throw new Error('The phone asks again');
});

const PUSH = { title: 'Ines', body: 'followed you', data: { screen: 'Profile_Messages' } };

walk('shows a push, and opens it', { as: LISTENER }, async ({ phone, step }) => {
  await phone.find('tab', 'Feed');
  await step('a banner that a swipe removes', async () => {
    phone.receivePush(PUSH);
    await phone.drag(await phone.find('alert', /Ines/), 0, -100);
    await phone.until('the banner gone', () => phone.all('alert', /Ines/).length === 0);
  });
  await step('a notification pressed while the app was away', async () => {
    await phone.setAppState('background');
    phone.openPush(PUSH);
    await phone.setAppState('active');
    await phone.find('link', /=ines followed you/);
  });
}).again({ push: PUSH }, async ({ phone }) => {
  await phone.find('link', /=ines followed you/);
});
