import { keep } from '#/services/changes/kept';
import { signIn } from '#/states/testing/signIn';
import { sendKept } from './useSendKept';

test('whatever the app was closed over goes on, and not only the first of it', async () => {
  signIn(1);
  const choices = [{ newMessageNotificationsEnabled: false }, { profileViewNotificationsEnabled: false }];
  for (const body of choices) keep({ kind: 'notification-preferences', id: Object.keys(body).join(), body });
  const send = jest.fn();
  await sendKept('notification-preferences', async () => send);
  expect(send.mock.calls).toEqual(choices.map((body) => [body]));
});
