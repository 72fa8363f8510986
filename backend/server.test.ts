import { WebSocket } from 'ws';

import { privateChannelId } from './domains/chats/seeds';
import { channelById } from './domains/chats/state';
import { connectDevice } from './domains/notifications/state';
import { startBackend, type Backend } from './server';

let backend: Backend;

beforeAll(async () => {
  backend = await startBackend({ port: 0 });
});
afterAll(() => backend.close());
beforeEach(() => backend.reset());

interface Call {
  token?: string;
  headers?: Record<string, string>;
}

async function post(path: string, body: object = {}, { token, headers }: Call = {}) {
  const answer = await fetch(backend.origin + path, {
    method: 'POST',
    headers: {
      'Content-Type': 'application/json',
      ...(token && { Authorization: `Bearer ${token}` }),
      ...headers,
    },
    body: JSON.stringify(body),
  });
  return { status: answer.status, body: await answer.json() };
}

const signIn = async (email: string, password = 'oblune-demo') =>
  (await post('/api/auth/login', { email, password })).body;

const ask = async (token: string | undefined, query: string) =>
  (await post('/api/graphql', { query }, { token })).body;

const claimsOf = (token: string) => JSON.parse(Buffer.from(token.split('.')[1]!, 'base64url').toString());

const RAVI = 1001;
const INES = 1002;

const BAN = `mutation { banProfile(input: { profileId: ${INES}, reason: "spam" }) { success } }`;

async function changePassword(email: string) {
  await post('/api/users/request-password-reset', { email });
  const [{ code: oneTimeToken }] = await (await fetch(`${backend.origin}/control/mails`)).json();
  await post('/api/users/reset-password', { email, oneTimeToken, newPassword: 'another one' });
}

test.each([
  ['the wrong password', { email: 'ravi@oblune.test', password: 'wrong' }, 401, 'INVALID_CREDENTIALS'],
  ['an unknown address', { email: 'x@oblune.test', password: 'oblune-demo' }, 401, 'INVALID_CREDENTIALS'],
  ['no text', { email: 'ravi@oblune.test', password: { length: 9 } }, 401, 'INVALID_CREDENTIALS'],
  ['an account without a password', { email: 'milo@oblune.test', password: '' }, 401, 'INVALID_CREDENTIALS'],
  ['a suspended account', { email: 'tomas@oblune.test', password: 'oblune-demo' }, 403, 'DEVICE_BANNED'],
])('a sign-in with %s is refused', async (_, credentials, status, error) => {
  expect(await post('/api/auth/login', credentials)).toMatchObject({ status, body: { error } });
});

test('a cut connection ends at once, whatever was asked', async () => {
  const { accessToken } = await signIn('ravi@oblune.test');
  await post('/control/next', { operation: 'Who', answer: 'cut' });
  await expect(ask(accessToken, 'query Who { user { email } }')).rejects.toThrow('terminated');
  await post('/control/next', { operation: '/auth/login', answer: 'cut' });
  await expect(signIn('ravi@oblune.test')).rejects.toThrow('terminated');
});

test('an expired access token is refreshed once, and a banned device is told so', async () => {
  const first = await signIn('ravi@oblune.test');
  expect(await ask(first.accessToken, '{ user { email } }')).toEqual({
    data: { user: { email: 'ravi@oblune.test' } },
  });

  await post('/control/expire-tokens');
  const { errors } = await ask(first.accessToken, '{ user { email } }');
  expect(errors[0].extensions.originalError.statusCode).toBe(401);
  expect(await post('/api/users/add-device-token', {}, { token: first.accessToken })).toMatchObject({
    status: 401,
  });

  const refresh = (token: string) => post('/api/auth/refresh-token', {}, { token });
  // The answer to the first one gets lost.
  const { body: lost } = await refresh(first.refreshToken);
  const { body: second } = await refresh(first.refreshToken);
  expect(await ask(second.accessToken, '{ user { id } }')).toMatchObject({ data: { user: { id: 501 } } });
  for (const { refreshToken } of [first, lost])
    expect(await refresh(refreshToken)).toMatchObject({ status: 401, body: { error: 'Unauthorized' } });

  await post('/control/ban-device');
  expect(await refresh(second.refreshToken)).toMatchObject({
    status: 401,
    body: { error: 'DEVICE_BANNED' },
  });
});

test('whoever deleted their account on another phone is told so by the end of the session here', async () => {
  const here = await signIn('ines@oblune.test');
  const there = await signIn('ines@oblune.test');
  await ask(there.accessToken, `mutation { deleteUserProfile(input: { profileId: ${INES} }) { success } }`);
  expect(await post('/api/auth/refresh-token', {}, { token: here.refreshToken })).toMatchObject({
    status: 401,
    body: { error: 'ACCOUNT_DELETED' },
  });
});

test('a new password also ends what the old one let into the chats', async () => {
  const { accessToken } = await signIn('ravi@oblune.test');
  const { data } = await ask(accessToken, '{ user { profiles { messagingToken { accessToken } } } }');
  const tokens = [claimsOf(accessToken).getStreamChatAuth, data.user.profiles[0].messagingToken.accessToken];
  const statuses = () =>
    Promise.all(tokens.map(async (token) => (await post('/chat/channels', {}, { token })).status));
  expect(await statuses()).toEqual([200, 200]);

  await changePassword('ravi@oblune.test');
  expect(await statuses()).toEqual([401, 401]);
});

const signOut = ({ refreshToken }: Record<string, string>) =>
  post('/api/auth/sign-out', {}, { token: refreshToken });
const banInes = async () => ask((await signIn('greta@staff.oblune.test')).accessToken, BAN);

test.each([
  ['signing out', signOut, []],
  ['a new password', () => changePassword('ines@oblune.test'), []],
  ['a ban', banInes, []],
  // The phone renews it when it is next used.
  ['the end of a token', () => post('/control/expire-tokens'), ['Hi']],
])('after %s, a phone that says nothing is told nothing', async (_, end, pushed) => {
  const tokens = await signIn('ines@oblune.test');
  await post('/api/users/add-device-token', { fcmToken: 'phone' }, { token: tokens.accessToken });
  const pushes: unknown[] = [];
  connectDevice(backend.world(), 'phone', (message: { body?: string }) => pushes.push(message.body));
  const socket = new WebSocket(`${backend.origin.replace('http', 'ws')}/chat/socket`);
  const next = () =>
    new Promise<string>((resolve) =>
      socket.once('message', (text) => resolve(JSON.parse(String(text)).type)),
    );
  await new Promise((resolve) => socket.once('open', resolve));
  socket.send(JSON.stringify({ type: 'hello', token: claimsOf(tokens.accessToken).getStreamChatAuth }));
  expect(await next()).toBe('ready');

  await end(tokens);
  const heard = next();
  const { accessToken } = await signIn('ravi@oblune.test');
  const message = `profileId: ${RAVI}, recipientProfileId: ${INES}, message: "Hi"`;
  await ask(accessToken, `mutation { sendDirectMessageRequest(input: { ${message} }) { channelId } }`);
  expect([await heard, pushes]).toEqual(['refused', pushed]);
  socket.close();
});

test('whoever asks anonymously can’t be recognised by their picture', async () => {
  const { accessToken } = await signIn('ravi@oblune.test');
  const query = `{ friendRequests(profileId: ${RAVI}) { ... on AnonymousFriend { picture } ... on Friend { picture } } }`;
  const { data } = await ask(accessToken, query);
  const pictures = data.friendRequests.map(({ picture }: { picture: string }) =>
    picture.includes('/portraits/'),
  );
  expect(new Set(pictures)).toEqual(new Set([true, false]));
});

test('other people’s pages can’t move this world', async () => {
  const advance = (origin: string) =>
    post('/control/clock', { milliseconds: 0 }, { headers: { origin } }).then(({ status }) => status);
  const origins = ['https://elsewhere.test', 'null', backend.origin];
  expect(await Promise.all(origins.map(advance))).toEqual([403, 403, 200]);
});

test('onboarding opens nothing to those who are through with it', async () => {
  const { accessToken } = await signIn('ravi@oblune.test');
  const isDone = async (change: string) => !(await ask(accessToken, `mutation { ${change} }`)).errors;
  const save = (birthday: string) =>
    `upsertProfile(input: { handle: "ravi.wav", displayName: "Ravi", avatarColourMix: 1, birthday: "${birthday}" }) { id }`;
  const greet = (ids: string) =>
    `onboardingPrivateInvites(profileIds: [${ids}], sayHiMessageId: 1) { success }`;
  expect(await Promise.all([save('2002-03-14'), greet('')].map(isDone))).toEqual([true, true]);
  await ask(accessToken, `mutation { ${save('')} }`);
  expect(await Promise.all([save('2012-03-14'), greet('1030')].map(isDone))).toEqual([false, false]);
});

test('a newcomer greets everybody they chose, once each, or nobody', async () => {
  const { accessToken } = await signIn('ravi@oblune.test');
  await post('/control/onboarding', { email: 'ravi@oblune.test', steps: ['RecommendedMeet'] });
  const strangers = Array.from({ length: 21 }, (_, index) => 1101 + index);
  const greet = async (ids: number[]) => {
    await ask(
      accessToken,
      `mutation { onboardingPrivateInvites(profileIds: [${ids}], sayHiMessageId: 1) { success } }`,
    );
    return strangers.map((id) => {
      const channel = channelById(backend.world(), privateChannelId(RAVI, id));
      return channel?.messages.length ?? 0;
    });
  };
  const none = strangers.map(() => 0);
  expect(await greet(strangers)).toEqual(none);
  expect(await greet([1101, 1101])).toEqual(none.with(0, 1));
});

test('tokens with another signature or purpose are useless', async () => {
  const { accessToken, refreshToken } = await signIn('ravi@oblune.test');
  const [header, payload, signature] = accessToken.split('.');
  const claims = JSON.parse(Buffer.from(payload, 'base64url').toString());
  const forged = Buffer.from(JSON.stringify({ ...claims, sub: '504' })).toString('base64url');

  for (const token of [
    `${header}.${forged}.${signature}`,
    `${header}.${payload}.`,
    claims.getStreamChatAuth,
    refreshToken,
  ]) {
    expect(await ask(token, '{ user { id } }')).toMatchObject({ data: null });
  }
  expect(await post('/api/auth/login-google', { credential: accessToken })).toMatchObject({ status: 401 });
});

test('people act in their own name; only administrators act for others', async () => {
  const follow = (profileId: number) =>
    `mutation { followProfile(input: { profileId: ${profileId}, followeeIds: [1003] }) { success } }`;
  const { accessToken: ravi } = await signIn('ravi@oblune.test');
  const { accessToken: greta } = await signIn('greta@staff.oblune.test');

  expect(await ask(ravi, follow(RAVI))).toEqual({ data: { followProfile: { success: true } } });
  expect((await ask(ravi, follow(INES))).errors[0].extensions.code).toBe('FORBIDDEN');
  expect(await ask(greta, follow(INES))).toEqual({ data: { followProfile: { success: true } } });

  const { accessToken: ines } = await signIn('ines@oblune.test');
  expect((await ask(ravi, BAN)).errors[0].extensions.code).toBe('FORBIDDEN');
  await ask(greta, BAN);
  expect(await ask(ines, '{ user { id } }')).toMatchObject({ data: null });
});

test('a new account takes the mailed code, and no code twice', async () => {
  const person = { email: 'new@oblune.test', password: 'long enough', referrer: String(RAVI) };
  const request = (email: string) =>
    ask(
      undefined,
      `mutation { requestEmailVerification(
        requestEmailVerificationInput: { email: "${email}", context: Mobile }) { success } }`,
    );
  const verify = (code: string) =>
    ask(
      undefined,
      `mutation { verifyEmail(
        verifyEmailInput: { email: "${person.email}", code: "${code}" }) { success } }`,
    );

  expect((await request('ravi@oblune.test')).errors[0].extensions).toMatchObject({
    obluneError: 'UserAlreadyExistsError',
    obluneCode: 'ALREADY_EXISTS',
  });
  await request(person.email);
  expect(await post('/api/auth/sign-up', person)).toMatchObject({ status: 403 });

  const [{ code }] = await (await fetch(`${backend.origin}/control/mails`)).json();
  expect(await verify('none')).toEqual({ data: { verifyEmail: { success: false } } });
  expect(await verify(code)).toEqual({ data: { verifyEmail: { success: true } } });
  const { body: tokens } = await post('/api/auth/sign-up', person);
  expect(await ask(tokens.accessToken, '{ user { email profiles { handle } } }')).toEqual({
    data: { user: { email: person.email, profiles: [] } },
  });
  const save = 'upsertProfile(input: { handle: "lena", displayName: "Lena", avatarColourMix: 1 }) { id }';
  await ask(tokens.accessToken, `mutation { ${save} }`);
  const { accessToken: ravi } = await signIn('ravi@oblune.test');
  expect((await ask(ravi, '{ inviteFriendsPage { currentInvites } }')).data.inviteFriendsPage).toEqual({
    currentInvites: 3,
  });
  expect(await post('/api/auth/sign-up', person)).toMatchObject({ status: 409 });
});

const visitGoogle = (email: string, returnAddress = `${backend.origin}/return/google`) =>
  fetch(
    `${backend.origin}/services/sign-in/google?email=${email}&redirect_uri=${encodeURIComponent(returnAddress)}`,
    { redirect: 'manual' },
  );

async function signInWithGoogle(email: string, referrer?: string) {
  const back = new URL((await visitGoogle(email)).headers.get('location')!);
  const credential = new URLSearchParams(back.hash.slice(1)).get('id_token');
  return (await post('/api/auth/login-google', { credential, referrer })).body;
}

test('whoever invited somebody is paid once, by whatever link, code or account they came', async () => {
  const { accessToken: ravi } = await signIn('ravi@oblune.test');
  const look = async (token: string, id: number) => {
    const query = `{ getProfileBalances(profileId: ${id}) { credits { balance } } earnPage(profileId: ${id}) { inviteFriends { inviteCount } } inviteFriendsPage { currentInvites } }`;
    const { getProfileBalances, earnPage, inviteFriendsPage } = (await ask(token, query)).data;
    return [
      getProfileBalances.credits.balance,
      earnPage.inviteFriends.inviteCount,
      inviteFriendsPage.currentInvites,
    ];
  };
  const { data } = await ask(ravi, '{ user { id profiles { referralCode } } }');
  const [balance, ...counts] = await look(ravi, RAVI);
  expect(counts).toEqual([2, 2]);

  const friends = [
    ['new', String(RAVI)],
    ['other', data.user.profiles[0].referralCode],
    ['fourth', `account-${data.user.id}`],
    ['third', 'nobody'],
    ['new', String(RAVI)],
  ];
  for (const [name, referrer] of friends) {
    const { accessToken } = await signInWithGoogle(`${name}@oblune.test`, referrer);
    const save = `mutation { upsertProfile(input: { handle: "${name}", displayName: "New", avatarColourMix: 1 }) { id } }`;
    const { id } = (await ask(accessToken, save)).data.upsertProfile;
    await ask(accessToken, save);
    expect(await look(accessToken, id)).toEqual([0, 0, 0]);
    await ask(accessToken, `mutation { deleteUserProfile(input: { profileId: ${id} }) { success } }`);
  }
  expect(await look(ravi, RAVI)).toEqual([balance + 75, 5, 5]);
});

test('the provider’s page signs in, and sends nobody to a foreign address', async () => {
  const { accessToken } = await signInWithGoogle('milo@oblune.test');
  expect(await ask(accessToken, '{ user { email usedSocialLogin } }')).toEqual({
    data: { user: { email: 'milo@oblune.test', usedSocialLogin: true } },
  });
  expect((await visitGoogle('milo@oblune.test', 'https://elsewhere.test/')).status).toBe(400);
});

test.each([
  ['bytes=0-9', 206, 'bytes 0-9/360177', 10],
  ['bytes=360170-', 206, 'bytes 360170-360176/360177', 7],
  ['bytes=-5', 206, 'bytes 360172-360176/360177', 5],
  ['bytes=360177-', 416, 'bytes */360177', 0],
])('a player that asks for %s gets that part', async (range, status, contentRange, length) => {
  const answer = await fetch(`${backend.origin}/files/audio/2001-preview.mp3`, { headers: { range } });
  expect([answer.status, answer.headers.get('content-range')]).toEqual([status, contentRange]);
  expect((await answer.arrayBuffer()).byteLength).toBe(length);
});

test.each([
  '/files/..%2f..%2fpackage.json',
  '/files/covers',
  '/media?url=https%3A%2F%2Felsewhere.test%2Ffiles%2Fcovers%2F02-arches.svg',
  '/media?url={origin}%2Ffiles%2F..%252f..%252fpackage.json',
  '/..%2fpackage.json',
])('%s leads nowhere', async (path) => {
  const answer = await fetch(backend.origin + path.replace('{origin}', encodeURIComponent(backend.origin)));
  expect([400, 404]).toContain(answer.status);
});

test('an uploaded picture comes back in the requested width, and only a signed form is accepted', async () => {
  const { accessToken } = await signIn('ravi@oblune.test');
  const sign = (type: string) =>
    ask(
      accessToken,
      `mutation { userPreSignedAsset(input: { contentType: "${type}", type: Profile }) { url fields } }`,
    );
  const { url, fields } = (await sign('image/png')).data.userPreSignedAsset;
  const pixel =
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';
  const send = (changed: object) => {
    const form = new FormData();
    const all = { ...fields, 'Content-Type': 'image/png', ...changed };
    Object.entries(all).forEach(([name, value]) => form.append(name, String(value)));
    form.append('file', new Blob([Buffer.from(pixel, 'base64')]) as never);
    return fetch(url, { method: 'POST', body: form });
  };

  expect((await sign('text/html')).errors).toHaveLength(1);
  expect((await send({ key: 'profile/other.png' })).status).toBe(403);
  expect((await send({ 'Content-Type': 'text/html' })).status).toBe(403);
  expect((await send({})).status).toBe(204);
  const picture = await fetch(
    `${backend.origin}/media?url=${encodeURIComponent(`${url}/${fields.key}`)}&w=64`,
  );
  expect([picture.status, picture.headers.get('content-type')]).toEqual([200, 'image/webp']);
});

test('the next call ends as planned, once, and a refused change is not made', async () => {
  const { accessToken } = await signIn('ravi@oblune.test');
  const isFollowing = `{ isFollowingProfile(profileId: ${RAVI}, followeeId: ${INES}) }`;
  const follow = `mutation Follow { followProfile(input: { profileId: ${RAVI}, followeeIds: [${INES}] }) { success } }`;
  await ask(
    accessToken,
    `mutation { unfollowProfile(input: { profileId: ${RAVI}, followeeId: ${INES} }) { success } }`,
  );

  await post('/control/next', { operation: 'Follow', answer: 'refuse' });
  await post('/control/next', { operation: 'Follow', answer: 'fail', error: { message: 'No' } });
  expect(await ask(accessToken, follow)).toMatchObject({ data: { followProfile: { success: false } } });
  expect(await ask(accessToken, isFollowing)).toEqual({ data: { isFollowingProfile: false } });
  expect((await ask(accessToken, follow)).errors[0].message).toBe('No');
  expect(await ask(accessToken, follow)).toEqual({ data: { followProfile: { success: true } } });
  expect(await ask(accessToken, isFollowing)).toEqual({ data: { isFollowingProfile: true } });

  await post('/control/next', { operation: '/auth/login', answer: 'fail', status: 503 });
  expect(await post('/api/auth/login')).toMatchObject({ status: 503 });
  expect(await post('/control/next', { operation: 'Follow', answer: 'explode' })).toMatchObject({
    status: 400,
  });
});

test('a change whose answer is lost was made all the same', async () => {
  const { accessToken: token } = await signIn('ravi@oblune.test');
  const { getStreamChatAuth: chatToken } = claimsOf(token);
  const lose = (operation: string) => post('/control/next', { operation, answer: 'lose' });
  const channel = `/chat/channels/messaging:private-channel-${RAVI}-${INES}`;

  await lose('Follow');
  const follow = `mutation Follow { followProfile(input: { profileId: ${RAVI}, followeeIds: [1003] }) { success } }`;
  await expect(ask(token, follow)).rejects.toThrow('terminated');
  const { data } = await ask(token, `{ isFollowingProfile(profileId: ${RAVI}, followeeId: 1003) }`);
  expect(data.isFollowingProfile).toBe(true);

  await lose('/auth/sign-up');
  const person = { email: 'lost@oblune.test', password: 'long enough' };
  const verification = `requestEmailVerificationInput: { email: "${person.email}", context: Mobile }`;
  await ask(undefined, `mutation { requestEmailVerification(${verification}) { success } }`);
  const { code } = (await (await fetch(`${backend.origin}/control/mails`)).json()).at(-1);
  await ask(
    undefined,
    `mutation { verifyEmail(verifyEmailInput: { email: "${person.email}", code: "${code}" }) { success } }`,
  );
  await expect(post('/api/auth/sign-up', person)).rejects.toThrow('terminated');
  expect((await signIn(person.email, person.password)).accessToken).toEqual(expect.any(String));

  await lose('POST /chat/channels/:cid/read');
  const unread = async () => (await post(`${channel}/query`, {}, { token: chatToken })).body.unread;
  expect(await unread()).toBeGreaterThan(0);
  await expect(post(`${channel}/read`, {}, { token: chatToken })).rejects.toThrow('terminated');
  expect(await unread()).toBe(0);
});

test('a repeated change is made once, unless it failed or its author has deleted what it made', async () => {
  const [ravi, ines] = [await signIn('ravi@oblune.test'), await signIn('ines@oblune.test')];
  const make = async (token: string, requestId: string, field: string, input: string) => {
    const query = `mutation { made: ${field}(input: { ${input} }) { post { feedPostId } } }`;
    const headers = { 'Idempotency-Key': requestId };
    const { body } = await post('/api/graphql', { query }, { token, headers });
    const made = body.data?.made;
    return made?.post ? made.post.feedPostId : made?.post;
  };
  const write = (token: string, profileId: number, requestId: string, text = 'Once') =>
    make(token, requestId, 'createFeedPost', `profileId: ${profileId}, text: "${text}", postType: POST`);
  expect(await write(ravi.accessToken, RAVI, 'a', ' ')).toBeUndefined();
  const first = await write(ravi.accessToken, RAVI, 'a');
  expect(await write(ravi.accessToken, RAVI, 'a')).toBe(first);
  expect(await write(ravi.accessToken, RAVI, 'b')).not.toBe(first);
  expect(await write(ines.accessToken, INES, 'a')).not.toBe(first);

  const remove = (id: number) =>
    ask(
      ravi.accessToken,
      `mutation { deleteFeedPost(input: { profileId: ${RAVI}, feedPostId: ${id} }) { success } }`,
    );
  const review = () =>
    make(
      ravi.accessToken,
      'c',
      'createItemPost',
      `profileId: ${RAVI}, itemId: 2001, text: "Once", postType: REVIEW, rating: 5`,
    );
  const reviewed = await review();
  await remove(reviewed);
  expect(reviewed).toEqual(expect.any(Number));
  expect(await review()).toBeGreaterThan(reviewed);
  // The app sends a new post again by itself: it stays deleted.
  await remove(first);
  expect(await write(ravi.accessToken, RAVI, 'a')).toBeNull();
});

test('a waiting app hears of changed flags at once', async () => {
  const address = `${backend.origin}/services/remote-config`;
  const { version } = await (await fetch(address)).json();
  const next = fetch(`${address}/updates?version=${version}`);
  await post('/control/flags', { maintenanceModeEnabled: true });
  expect(await (await next).json()).toMatchObject({
    version: version + 1,
    values: { maintenanceModeEnabled: 'true', app_socialHandle: '@oblune' },
  });
});

test('whoever is blocked neither finds, reads nor reaches the other, and sees no more than who they are', async () => {
  const { accessToken: ravi } = await signIn('ravi@oblune.test');
  const { accessToken: ines } = await signIn('ines@oblune.test');
  const change = (name: string, input: string, fields = 'success') =>
    `mutation { ${name}(input: { profileId: ${RAVI}, ${input} }) { ${fields} } }`;
  const { data } = await ask(
    ines,
    `mutation { createFeedPost(input: { profileId: ${INES}, text: "Only mine", postType: POST }) { post { feedPostId } } }`,
  );
  const { feedPostId } = data.createFeedPost.post;
  const reads = [
    `{ searchProfiles(query: "ines", strategy: "collectors") { id } }`,
    `{ publicProfileFeedPosts(profileId: ${INES}) { total } }`,
    `{ feedPost(feedPostId: ${feedPostId}) { text } }`,
    `{ grid(profileId: ${INES}) { gridId } }`,
    `{ getJoinedChatChannels(profileId: ${INES}, type: ARTIST) { total } }`,
    `{ feedPosts(take: 50, skip: 0) { text } }`,
  ];
  const deeds = [
    change('likeFeedPost', `feedPostId: ${feedPostId}`),
    change('repostFeedPost', `feedPostId: ${feedPostId}, text: "Look"`),
    change('createFeedPostReply', `feedPostId: ${feedPostId}, text: "Hm"`),
    change('followProfile', `followeeIds: [${INES}]`),
    change('addFriend', `friendProfileId: ${INES}`, '__typename'),
    change('sendDirectMessageRequest', `recipientProfileId: ${INES}, message: "Hi"`, 'channelId'),
  ];
  const finds = async (query: string) =>
    /Only mine|\b1002\b|"total":[1-9]/.test(JSON.stringify((await ask(ravi, query)).data));
  const works = async (query: string) => !(await ask(ravi, query)).errors;

  expect(await Promise.all(reads.map(finds))).toEqual(reads.map(() => true));
  await ask(
    ines,
    `mutation { blockProfile(input: { profileId: ${INES}, blockedProfileId: ${RAVI} }) { success } }`,
  );
  expect(await Promise.all(reads.map(finds))).toEqual(reads.map(() => false));
  expect(await Promise.all(deeds.map(works))).toEqual(deeds.map(() => false));

  const page = await ask(
    ravi,
    `{ publicProfilePage(profileId: ${INES}) {
      profile { name picture blockStatus description city { key } statistics { friends } friends { profileId } }
      posts { total } grid { gridId } socialMedia { website }
    } }`,
  );
  expect(page.data.publicProfilePage).toEqual({
    profile: {
      name: 'Ines Aguiar',
      picture: expect.any(String),
      blockStatus: 'BLOCKED_BY',
      description: '',
      city: null,
      statistics: null,
      friends: [],
    },
    posts: null,
    grid: null,
    socialMedia: null,
  });
});

test('the demo world is the same for somebody who renames themselves first', async () => {
  const look = async (handle: string) => {
    backend.reset();
    const { accessToken } = await signIn('ravi@oblune.test');
    await ask(
      accessToken,
      `mutation { updateProfile(input: { profileId: ${RAVI}, handle: "${handle}" }) { success } }`,
    );
    const { data, errors } = await ask(
      accessToken,
      `{ homePage { cards { data { ... on CardMusicMeetProfile { profileId } } } }
         secretAdmirers(profileId: ${RAVI}) { count }
         getStories { profile { id } }
         getProfileBalances(profileId: ${RAVI}) { credits { balance } }
         getProfileMessages(profileId: ${RAVI}, period: SevenDays) { message }
         publicProfileQuizResults(profileId: ${RAVI}) { total }
         publicProfileItemStreams(profileId: ${RAVI}) { data { streamId } }
         friends(profileId: ${RAVI}) { __typename ... on Friend { profileId } } }`,
    );
    expect(errors).toBeUndefined();
    const { body: channels } = await post(
      '/chat/channels',
      {},
      { token: claimsOf(accessToken).getStreamChatAuth },
    );
    return { ...data, channels: channels.map(({ cid }: { cid: string }) => cid) };
  };
  const before = await look('ravi.wav');
  expect(before.channels.length).toBeGreaterThan(0);
  expect(await look('somebody.else')).toEqual(before);
});

test('whoever renames themselves has the new username wherever others read of them', async () => {
  const { accessToken } = await signIn('ravi@oblune.test');
  const look = async () => {
    const [news, chats] = await Promise.all([
      ask(accessToken, `{ getProfileMessages(profileId: ${RAVI}, period: New) { message } }`),
      post('/chat/channels', { message_limit: 100 }, { token: claimsOf(accessToken).getStreamChatAuth }),
    ]);
    const text = JSON.stringify([news, chats]);
    return ['=ines ', '"senderHandle":"ines"', '"handle":"ines"'].map((name) => text.includes(name));
  };
  const { accessToken: ines } = await signIn('ines@oblune.test');
  const room = `input: { profileId: ${INES}, chatRoomId: "artist-channel-mirasol" }`;
  await ask(ines, `mutation { leaveChatRoom(${room}) { success } joinChatRoom(${room}) { joined } }`);
  expect(await look()).toEqual([true, true, true]);
  await ask(ines, `mutation { updateProfile(input: { profileId: ${INES}, handle: "agu" }) { success } }`);
  expect(await look()).toEqual([false, false, false]);
});
