import { AppLinkNavigation } from './AppLinkNavigation';

const targetOf = (url: string) => {
  const link = AppLinkNavigation.parse(url);
  return link && AppLinkNavigation.findTarget(link);
};

test.each([
  ['https://listen.oblune.test/profile?deep_link_sub3=12', { to: 'profile', profileId: 12 }],
  ['oblune://profile?deep_link_sub3=12', { to: 'profile', profileId: 12 }],
  ['https://x.test/track?deep_link_sub7=5&deep_link_sub2=9', { to: 'track', itemId: 5, itemReleaseId: 9 }],
  ['https://x.test/track?deep_link_sub7=5&deep_link_sub2=x', { to: 'track', itemId: 5 }],
  ['https://x.test/chatRoom?deep_link_sub5=a%26b%3D1', { to: 'chatRoom', chatChannelExternalId: 'a&b=1' }],
  ['https://x.test/feedPost/?deep_link_sub8=3', { to: 'feedPost', feedPostId: 3 }],
  [
    'https://x.test/auth/reset-password?code=c%2B1&email=ada%2Bnews%40oblune.test',
    { to: 'reset-password', params: { code: 'c+1', email: 'ada+news@oblune.test' } },
  ],
  ['https://x.test/reset-password?code=1', null],
  ['https://x.test/profile', null],
  ['https://x.test/profile?deep_link_sub3=-1', null],
  ['https://x.test/quizSubject?deep_link_sub6=1.5', null],
  ['https://x.test/constructor?deep_link_sub3=12', null],
  ['https://x.test/events?deep_link_sub3=12', null],
  ['https://refer.oblune.test/?deep_link_sub1=ADA', null],
  ['no link', null],
])('%s', (url, target) => {
  expect(targetOf(url)).toEqual(target);
});
