import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { readReferral } from '#/hooks/sign-in/referral';
import { AppsFlyer } from '#/services/attribution/AppsFlyer';
import { useListenDeepLinks } from './useListenDeepLinks';

it('keeps the invitation code that led to the installation for the sign-up', () => {
  const subs = { deep_link_sub1: 'RAVI', deep_link_sub4: 'friends' };
  const address = { scheme: 'https', host: 'listen.oblune.test' };
  // The service may know it before there is a screen.
  AppsFlyer.onDeepLinkReceived({
    deepLinkStatus: 'FOUND',
    isDeferred: true,
    data: { ...address, deep_link_value: '/invite', ...subs },
  });
  renderAppHook(useListenDeepLinks);
  expect(readReferral()).toEqual({ referrer: 'RAVI', subs });
});
