import { attribution, type DeepLinkEvent } from '#/platform/attribution';
import { AppsFlyer } from './AppsFlyer';
import { AppsFlyerUtils } from './AppsFlyerUtils';

const event = (data: DeepLinkEvent['data']): DeepLinkEvent => ({
  deepLinkStatus: 'FOUND',
  isDeferred: false,
  data: { scheme: 'https', host: 'listen.oblune.test', ...data },
});
const urlOf = (data: DeepLinkEvent['data']) => AppsFlyer.getDeepLinkUrlFromUnifiedDeepLinkData(event(data));

test.each([
  [
    { af_dp: 'x', deep_link_value: '/profile', deep_link_sub3: '12', other: 'left out' },
    'https://listen.oblune.test/profile?deep_link_sub3=12',
  ],
  [{ af_channel: 'share-track', itemReleaseId: '9' }, 'https://listen.oblune.test/track?deep_link_sub2=9'],
  [{ af_force_deeplink: 'true' }, 'https://listen.oblune.test/undefined?'],
  [{ link: 'oblune://profile?deep_link_sub3=12' }, 'oblune://profile?deep_link_sub3=12'],
])('%j opens %s', (data, url) => {
  expect(urlOf(data)).toBe(url);
});

test('the link that led to the install opens what it names', () => {
  const deferred = { ...event({ deep_link_value: '/profile', deep_link_sub3: '12' }), isDeferred: true };
  expect(AppsFlyer.getDeepLinkUrlFromUnifiedDeepLinkData(deferred)).toBe(
    'https://listen.oblune.test/profile?deep_link_sub3=12',
  );
});

test('a parameter arrives as it was sent, whatever it contains', () => {
  const referral = 'Ada & Bob=100% + #1?';
  const url = urlOf({
    af_dp: 'x',
    deep_link_value: '/profile',
    deep_link_sub1: referral,
    deep_link_sub3: '12',
  });
  const query = Object.fromEntries(new URL(url).searchParams);
  expect(AppsFlyerUtils.translateSubs(query)).toMatchObject({ referral, publicProfileId: 12 });
});

test('links that come before anybody listens wait for the first listener', () => {
  const heard: string[] = [];
  AppsFlyer.onDeepLinkReceived(event({ link: 'a' }));
  AppsFlyer.onDeepLinkReceived({ ...event({ link: 'none' }), deepLinkStatus: 'NOT_FOUND' });
  AppsFlyer.onDeepLinkReceived(event({ link: 'b' }));
  AppsFlyer.addOnDeepLinkListener((url) => heard.push(`1${url}`));
  AppsFlyer.addOnDeepLinkListener((url) => heard.push(`2${url}`));
  AppsFlyer.onDeepLinkReceived(event({ link: 'c' }));
  expect(heard).toEqual(['1a', '1b', '1c', '2c']);
});

test('what the app says of a shared link wins over the server’s parameters', async () => {
  const create = jest.spyOn(attribution, 'createInviteLink').mockResolvedValue('https://x.test/1');
  await AppsFlyer.generateDeepLink({
    url: 'https://listen.oblune.test/',
    path: 'track',
    oneLinkId: 'template',
    additionalUserParams: { deep_link_value: '/other', deep_link_sub7: 5 },
    params: { shareTitle: 'Night Drive' },
  });
  expect(create.mock.lastCall?.[0]).toMatchObject({
    brandDomain: 'listen.oblune.test',
    channel: 'share-track',
    userParams: {
      deep_link_value: '/track',
      deep_link_sub7: 5,
      af_og_title: 'Night Drive',
      af_force_deeplink: true,
    },
  });
});
