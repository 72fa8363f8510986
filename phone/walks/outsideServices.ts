import type { Phone } from '../Phone';
import { walk } from '../walk';

const LOVE_SONGS = 13;

const told = (phone: Phone, to: string, call: string) =>
  phone.reported.filter((report) => report.to === to && report.call === call).map(({ args }) => args);

walk('a release reaches each service by its own library', { release: 'with keys' }, async (walker) => {
  const { phone, bridge, control, step } = walker;
  const hears = (to: string, call: string) =>
    phone.until(`${to}.${call}`, () => told(phone, to, call).at(-1));

  await step('monitoring comes first, and sees requests and presses', async () => {
    await phone.find('button', 'Continue With Google');
    const [{ to, call, args }] = phone.reported as [Phone['reported'][number]];
    if (`${to}.${call}` !== 'Datadog.initialize') throw new Error(`${to}.${call} came first`);
    const { site, rumConfiguration } = args[0];
    if (site !== 'EU1' || !rumConfiguration.firstPartyHosts[0]) throw new Error(JSON.stringify(args[0]));
    await hears('Datadog', 'startResource');
  });

  await step('sign in with an account on the phone, after cancelling', async () => {
    await phone.press('button', 'Continue With Google');
    await hears('Google', 'signIn');
    phone.answers.googleAccount = 'milo@oblune.test';
    await phone.press('button', 'Continue With Google');
    await phone.find('tab', 'Feed');
    await hears('Google', 'signOut');
    const [user] = await hears('Datadog', 'setUserInfo');
    if (user.email !== 'milo@oblune.test') throw new Error(JSON.stringify(user));
    await hears('Crashlytics', 'setUserId');
    await hears('Crashlytics', 'setAttributes');
    const [, name] = await hears('Datadog', 'addAction');
    if (name !== 'button') throw new Error(`A press was reported as ${name}`);
  });

  await step('a flag that changes counts from then on', async () => {
    const setMaintenance = async (isOn: boolean) => {
      await control('flags', { maintenanceModeEnabled: isOn });
      phone.changeFlags(['maintenanceModeEnabled']);
      await phone.wait(1000);
      await phone.setAppState('background');
      await phone.setAppState('active');
    };
    await setMaintenance(true);
    await phone.see('We’ll be back');
    await setMaintenance(false);
    await phone.find('tab', 'Feed');
  });

  await step('the link that led to the install opens what it names', async () => {
    phone.findLink({
      deepLinkStatus: 'FOUND',
      isDeferred: true,
      data: { deep_link_value: '/quizSubject', deep_link_sub6: String(LOVE_SONGS) },
    });
    await phone.see('Love Songs');
    phone.findLink({ deepLinkStatus: 'ERROR', isDeferred: false, data: 'TIMEOUT' });
  });

  await step('a shared link is made by the service', async () => {
    await bridge('navigate', 'InviteFriendsSheet', {
      context: 'ProfileViewers',
      header: { variant: 'default', icon: '👀', title: 'See who viewed you', subtitle: 'Invite friends' },
    });
    await phone.press('button', 'Invite Now');
    const [link] = await hears('AppsFlyer', 'generateInviteLink');
    if (!link.userParams.deep_link_value) throw new Error(JSON.stringify(link));
    await phone.until('the link', () => JSON.stringify(phone.shared).includes('/short'));
  });

  await step('an ad is watched for credits', async () => {
    await bridge('navigate', 'EarnCredits');
    await phone.press('button', /Watch a short ad 4\/5 watched/);
    await phone.see('5/5 watched');
  });

  await step('a secret address is kept from monitoring', async () => {
    phone.answers.page = async (url) =>
      `oblune://spotify-callback?code=unknown&state=${/state=([^&]+)/.exec(url)![1]}`;
    await bridge('navigate', 'Settings');
    await phone.press('button', 'Music Providers');
    await phone.press('button', 'Connect Spotify');
    const [key] = await phone.until('the request', () =>
      told(phone, 'Datadog', 'startResource').find(([, , url]) => url.includes('/spotify/swap/')),
    );
    const end = await phone.until('its end', () =>
      told(phone, 'Datadog', 'stopResource').find(([ended]) => ended === key),
    );
    if (!end[4]['_dd.resource.drop_resource']) throw new Error(JSON.stringify(end));
  });
});

walk(
  'an update waits for what lies over the app',
  { release: 'with keys', hasUpdate: true },
  async ({ phone, bridge, step }) => {
    const expectNoStart = async () => {
      await phone.wait(500);
      if (phone.opened.includes('the app anew')) throw new Error('The app has started again');
    };
    await step('the mail with the code', async () => {
      await phone.press('button', 'Continue With Email');
      await phone.type('Email', 'lena@oblune.test');
      await phone.type('Password', 'a-good-one');
      await phone.press('button', 'Continue');
      await phone.see('Verify your email');
      await phone.setAppState('background');
      await expectNoStart();
      await phone.setAppState('active');
      await phone.back();
      await phone.back();
    });
    await step('the accounts on the phone', async () => {
      phone.answers.googleAccount = 'milo@oblune.test';
      await phone.press('button', 'Continue With Google');
      await phone.find('tab', 'Feed');
      await expectNoStart();
    });
    await step('an ad', async () => {
      await bridge('navigate', 'EarnCredits');
      await phone.press('button', /Watch a short ad 4\/5 watched/);
      await phone.see('5/5 watched');
      await expectNoStart();
    });
    await step('a video in full screen', async () => {
      await bridge('navigate', 'MusicFeedPost', { feedPostId: 164 });
      await phone.press('button', 'Play the video in full screen');
      await phone.wait(1500);
      await expectNoStart();
    });
    await step('it starts when the app is left', async () => {
      await phone.wait(1000);
      await phone.setAppState('background');
      await phone.until('the start', () => phone.opened.includes('the app anew'));
    });
  },
);

walk('a release without keys works, and reports to nobody', { release: 'without keys' }, async (walker) => {
  const { phone, signIn, step } = walker;

  await step('only what works is offered', async () => {
    await phone.find('button', 'Continue With Email');
    if (phone.all('button', 'Continue With Google').length > 0) throw new Error('Google is offered');
  });
  await step('sign in, open a link', async () => {
    await signIn();
    phone.openLink(`oblune://quizSubject?deep_link_sub6=${LOVE_SONGS}`);
    await phone.see('Love Songs');
  });
  await step('a message reaches a chat', async () => {
    await phone.back();
    await phone.press('tab', /^Chats/);
    // The rules are meant to be read.
    await phone.wait(4000);
    await phone.press('button', 'Continue');
    await phone.press('button', /^Ines Aguiar/);
    await phone.type('Say something...', 'Which song?');
    await phone.press('button', 'Send');
    await phone.see('Sent');
  });
  await step('nothing was reported to anybody', async () => {
    const heard = phone.reported.filter(({ to }) => to !== 'Firebase');
    if (heard.length > 0) throw new Error(JSON.stringify(heard));
  });
});
