import { webAuthentication, type AuthorisationResult } from '#/platform/web-authentication';
import { requestIdToken } from './requestIdToken';

jest.mock('expo-crypto', () => {
  let count = 0;
  return { randomUUID: () => `random-${++count}` };
});

const tokenFor = (nonce: string | null) =>
  `e30.${btoa(JSON.stringify({ sub: 'g-1', email: 'ada@oblune.test', nonce }))}.`;

/** Answers as the provider would, given what it was asked. */
const answerWith = (answer: (asked: URLSearchParams) => Record<string, string | null>) =>
  jest.spyOn(webAuthentication, 'authorise').mockImplementation(async ({ url, returnAddress }) => {
    const fields = answer(new URL(url).searchParams) as Record<string, string>;
    return { type: 'success', url: `${returnAddress}#${new URLSearchParams(fields).toString()}` };
  });
const request = () =>
  requestIdToken({ provider: 'Google', authorizationUrl: 'https://sign-in.test/google', clientId: 'oblune' });

it('gives the token that was made for this sign-in', async () => {
  answerWith((asked) => ({ state: asked.get('state'), id_token: tokenFor(asked.get('nonce')) }));
  expect(await request()).toMatchObject({ userId: 'g-1', email: 'ada@oblune.test' });
});

it.each<[string, Parameters<typeof answerWith>[0]]>([
  ['another sign-in', (asked) => ({ state: 'foreign', id_token: tokenFor(asked.get('nonce')) })],
  ['another sign-in', (asked) => ({ state: asked.get('state'), id_token: tokenFor('foreign') })],
  ['No Google idToken', (asked) => ({ state: asked.get('state') })],
  ['server_error', (asked) => ({ state: asked.get('state'), error: 'server_error' })],
])('refuses an answer: %s', async (reason, answer) => {
  answerWith(answer);
  await expect(request()).rejects.toThrow(reason);
});

it('resolves to null when the person changes their mind', async () => {
  answerWith((asked) => ({ state: asked.get('state'), error: 'access_denied' }));
  expect(await request()).toBeNull();

  const closed: AuthorisationResult = { type: 'cancel' };
  jest.spyOn(webAuthentication, 'authorise').mockResolvedValue(closed);
  expect(await request()).toBeNull();
});
