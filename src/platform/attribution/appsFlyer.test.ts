import appsFlyer from 'react-native-appsflyer';

import { attribution } from './appsFlyer';
import type { DeepLinkEvent } from './types';

jest.mock('react-native-appsflyer', () => ({
  __esModule: true,
  default: { onDeepLink: jest.fn(), setAppInviteOneLinkID: jest.fn(), generateInviteLink: jest.fn() },
}));

const sdk = jest.mocked(appsFlyer);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a link that is reported twice opens once, and again when it is pressed again', () => {
  const heard: DeepLinkEvent[] = [];
  attribution.onDeepLink((event) => heard.push(event));
  const tell = () =>
    sdk.onDeepLink.mock.lastCall![0]({
      deepLinkStatus: 'FOUND',
      isDeferred: false,
      data: { link: 'https://listen.oblune.test/1' },
    } as never);
  tell();
  tell();
  expect(heard).toHaveLength(1);
  jest.advanceTimersByTime(5000);
  tell();
  expect(heard).toHaveLength(2);
});

test('an invite link whose answer got lost is requested once more', async () => {
  const link = attribution.createInviteLink({
    templateId: 'template',
    channel: 'share-track',
    brandDomain: 'listen.oblune.test',
    userParams: {},
  });
  await jest.advanceTimersByTimeAsync(10_000);
  sdk.generateInviteLink.mock.lastCall![1]('https://listen.oblune.test/short');
  expect(await link).toBe('https://listen.oblune.test/short');
  expect(sdk.generateInviteLink).toHaveBeenCalledTimes(2);
});
