import { AppsFlyer } from '#/services/attribution/AppsFlyer';
import { Analytics } from './Analytics';
import { AnalyticsEvent } from './AnalyticsEvent';

const sent: unknown[][] = [];
jest.mock('#/platform/analytics/rudderStack', () => {
  const record =
    (kind: string) =>
    (...args: unknown[]) =>
      void sent.push([kind, ...args]);
  return {
    createRudderStackClient: () => ({
      track: record('track'),
      identify: record('identify'),
      reset: record('reset'),
    }),
  };
});

let answerDeviceId: (id?: string) => void;
const settle = () => new Promise((resolve) => setTimeout(resolve));

beforeEach(() => {
  sent.length = 0;
  jest
    .spyOn(AppsFlyer, 'getAppsFlyerUID')
    .mockReturnValue(new Promise((resolve) => (answerDeviceId = resolve)));
});

test('a user is named with the id that the attribution service knows', async () => {
  Analytics.identifyUser({ userId: '1' });
  answerDeviceId('device');
  await settle();
  expect(sent).toEqual([
    ['identify', {}, { externalId: [{ id: 'device', type: 'appsflyerExternalId' }] }, '1'],
  ]);
});

test('a late answer doesn’t identify somebody who has signed out', async () => {
  Analytics.identifyUser({ userId: '1' });
  Analytics.forgetUser();
  answerDeviceId();
  await settle();
  expect(sent).toEqual([['reset']]);
});

test('an event says where it comes from, whatever the caller says', async () => {
  Analytics.trackEvent(AnalyticsEvent.TRACK_PLAYED, { source: 'profile', itemId: 5 });
  await settle();
  expect(sent).toEqual([
    ['track', 'Track Played', { itemId: 5, source: 'client-app-android', user_profile_id: undefined }],
  ]);
});
