import { development } from '../../../settings/development';
import { startBackend, type Backend } from '../../server';

let backend: Backend;

beforeAll(async () => {
  backend = await startBackend({ port: 0 });
});
afterAll(() => backend.close());
beforeEach(() => backend.reset());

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
    client_id: development.constants.SPOTIFY_CLIENT_ID,
    response_type: 'code',
    answer: 'allow',
  });
  const { searchParams } = new URL(answer.headers.get('location')!);
  expect(searchParams.get('state')).toBe('state-1');
  return searchParams.get('code')!;
}

test('Spotify’s permission is valid once, and for a minute', async () => {
  const { token, swapToken } = await signIn();
  const swap = async (code: string, by = swapToken) => {
    const body = new URLSearchParams({ code });
    return (await fetch(`${backend.origin}/api/spotify/swap/${by}`, { method: 'POST', body })).status;
  };
  const code = await allowSpotify();

  expect(await swap('guessed')).toBe(400);
  for (const other of ['', token]) expect(await swap(code, other)).toBe(401);
  expect(await swap(code)).toBe(200);
  expect(await swap(code)).toBe(400);

  const late = await allowSpotify();
  await post('/control/clock', { milliseconds: 61_000 });
  expect(await swap(late)).toBe(400);
});

test('Apple Music only accepts its own tokens, and sends nobody to a foreign address', async () => {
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

test('the store finds each song that is offered, by its id and by its names', async () => {
  const { token } = await signIn();
  const query = '{ trendingTracksForPrompt(promptId: 1) { externalId name artist } }';
  const { body } = await post('/api/graphql', { query }, token);
  const find = async (path: string, by: Record<string, string>) => {
    const address = `${backend.origin}/services/music-search/${path}?${new URLSearchParams(by).toString()}`;
    return (await (await fetch(address)).json()).results[0]?.trackId;
  };

  for (const { externalId, name, artist } of body.data.trendingTracksForPrompt) {
    expect(await find('lookup', { id: externalId })).toBe(externalId);
    expect(await find('search', { term: `${artist} ${name}`, limit: '1' })).toBe(externalId);
  }
});
