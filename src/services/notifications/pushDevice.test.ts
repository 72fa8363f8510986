import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { push } from '#/platform/push';
import { giveUpPushDevice, registerPushDevice } from './pushDevice';

const phone = { isOnline: true, token: 1 };
jest.spyOn(push, 'deviceToken').mockImplementation(async () => `token-${phone.token}`);
jest.spyOn(push, 'giveUpToken').mockImplementation(async () => {
  if (!phone.isOnline) throw new Error('SERVICE_NOT_AVAILABLE');
  phone.token++;
});
const register = jest.spyOn(ObluneClient, 'registerUserDeviceToken').mockResolvedValue();
const registered = () => register.mock.calls.map(([{ fcmToken }]) => fcmToken);

beforeEach(() => {
  register.mockClear();
  Object.assign(phone, { isOnline: true, token: 1 });
  ObluneClient.storeAccessTokens({ accessToken: 'access', refreshToken: 'refresh' });
});

test('the next person’s notifications come under another token, however late the last one is given up', async () => {
  phone.isOnline = false;
  await giveUpPushDevice();
  await registerPushDevice();
  expect(registered()).toEqual([]);
  phone.isOnline = true;
  await registerPushDevice();
  await registerPushDevice();
  expect(registered()).toEqual(['token-2', 'token-2']);
});

test('a token that arrives after its session has ended is registered for nobody', async () => {
  const registering = registerPushDevice();
  await ObluneClient.clearTokens();
  ObluneClient.storeAccessTokens({ accessToken: 'other', refreshToken: 'refresh' });
  await registering;
  expect(registered()).toEqual([]);
});
