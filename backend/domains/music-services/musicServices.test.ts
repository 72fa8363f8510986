import { createHash } from 'node:crypto';

import { startBackend, type Backend } from '../../server';

let backend: Backend;

beforeAll(async () => {
  backend = await startBackend({ port: 0 });
});
afterAll(() => backend.close());
beforeEach(() => backend.reset());

const VERIFIER = 'a-verifier-that-nobody-guesses-because-it-is-long';
const RETURN_ADDRESS = 'oblune://spotify-callback';

async function post(path: string, body: object, token = '') {
  const answer = await fetch(backend.origin + path, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${token}` },
    body: JSON.stringify(body),
  });
  return { status: answer.status, body: await answer.json() };
}

async function signIn() {
  const { body } = await post('/api/auth/login', { email: 'ines@oblune.test', password: 'oblune-demo' });
  const claims = JSON.parse(Buffer.from(body.accessToken.split('.')[1], 'base64url').toString());
  return { token: body.accessToken as string, swapToken: claims.dspSwapAuth as string };
}

const visit = (path: string, query: Record<string, string>) =>
  fetch(`${backend.origin}/services/music/${path}?${new URLSearchParams(query).toString()}`, {
    redirect: 'manual',
  });

async function allowSpotify() {
  const answer = await visit('spotify', {
    redirect_uri: RETURN_ADDRESS,
    state: 'state-1',
    code_challenge: createHash('sha256').update(VERIFIER).digest('base64url'),
    code_challenge_method: 'S256',
    answer: 'allow',
  });
  const { searchParams } = new URL(answer.headers.get('location')!);
  expect(searchParams.get('state')).toBe('state-1');
  return { code: searchParams.get('code'), code_verifier: VERIFIER, redirect_uri: RETURN_ADDRESS };
}

test('Spotify’s permission counts once, and only for who asked for it', async () => {
  const { token, swapToken } = await signIn();
  const swap = (body: object, by = swapToken) => post(`/api/spotify/swap/${by}`, body);
  const permission = await allowSpotify();

  expect(await swap({ ...permission, code_verifier: 'guessed' })).toMatchObject({ status: 400 });
  expect(await swap({ ...permission, redirect_uri: 'oblune://elsewhere' })).toMatchObject({ status: 400 });
  for (const other of ['', token]) expect(await swap(permission, other)).toMatchObject({ status: 401 });
  expect(await swap(permission)).toMatchObject({ status: 200 });
  expect(await swap(permission)).toMatchObject({ status: 400 });

  const late = await allowSpotify();
  await post('/control/clock', { milliseconds: 61_000 });
  expect(await swap(late)).toMatchObject({ status: 400 });
});

test('Apple Music takes only its own tokens, and nobody is sent to a foreign address', async () => {
  const { token } = await signIn();
  const connect = async (userToken: string) => {
    const query = `mutation { dspConnectAppleMusic(input: { userToken: "${userToken}" }) { success } }`;
    return (await post('/api/graphql', { query }, token)).body.data.dspConnectAppleMusic.success;
  };
  const { body } = await post(
    '/api/graphql',
    { query: 'mutation { generateAppleMusicDeveloperToken { token } }' },
    token,
  );
  const developerToken = body.data.generateAppleMusicDeveloperToken.token;
  const ask = (redirect: string, developer: string) =>
    visit('apple-music', { redirect_uri: redirect, developer_token: developer, answer: 'allow' });

  expect((await ask('https://elsewhere.test/', developerToken)).status).toBe(400);
  expect((await ask('oblune://apple-music', token)).status).toBe(403);
  const { hash } = new URL((await ask('oblune://apple-music', developerToken)).headers.get('location')!);
  expect(await connect(developerToken)).toBe(false);
  expect(await connect(new URLSearchParams(hash.slice(1)).get('user_token')!)).toBe(true);
});
