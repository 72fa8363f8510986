import { remoteConfigService as service } from './remoteConfigService';
import { RemoteConfigKeys as Keys } from './RemoteConfigKeys';

const request = jest.fn();

const answer = (body: unknown, status = 200) => ({ ok: status < 400, status, json: async () => body });

beforeEach(() => {
  request.mockReset();
  globalThis.fetch = request;
});

test.each([
  ['a refusal', answer({}, 503)],
  ['nothing', answer(null)],
  ['something else', answer({ version: 1 })],
])('after %s there is no value, and the next read asks again', async (_case, broken) => {
  request.mockResolvedValue(broken);
  expect(await service.getBooleanValue(Keys.MaintenanceModeEnabled)).toBeUndefined();
  expect(await service.getStringValue(Keys.ChatBlockedWords)).toBeUndefined();
  expect(request).toHaveBeenCalledTimes(2);
});

test('reads that come together share one fetch, and each value is read as its kind', async () => {
  request.mockResolvedValue(
    answer({
      version: 1,
      values: {
        [Keys.IsSongPollEnabled]: 'true',
        [Keys.SocialHandle]: '@oblune',
        [Keys.ControlledUpdate]: '{"minSupported":"1.0.0"}',
        [Keys.UserFeedbackParams]: '{broken',
        app_fromTheFuture: 'true',
      },
    }),
  );
  expect(
    await Promise.all([
      service.getBooleanValue(Keys.IsSongPollEnabled),
      service.getStringValue(Keys.SocialHandle),
      service.getJsonValue(Keys.ControlledUpdate),
      service.getJsonValue(Keys.UserFeedbackParams),
      service.getBooleanValue(Keys.IsVideoUploadEnabled),
      service.getJsonValue(Keys.Currency),
    ]),
  ).toEqual([true, '@oblune', { minSupported: '1.0.0' }, undefined, false, {}]);
  expect(request).toHaveBeenCalledTimes(1);
});
