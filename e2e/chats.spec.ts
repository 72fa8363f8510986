import type { Page } from '@playwright/test';

import fans from '../backend/domains/people/fans.json';
import { demoPerson } from '../backend/domains/people/state';
import { expect, signIn, test } from './support/test';
import { swipe } from './support/touch';

const RAVI = 'ravi@oblune.test';
const INES = 'ines@oblune.test';
const MIRA_SOL = 1031;
const MATEO = 1011;
const FELIX = 1029;
const SUNRISE = 'backend/media/video/06-sunrise.jpg';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const message = (page: Page, text: string | RegExp) => page.getByRole('article', { name: text });

async function openChats(page: Page, email: string) {
  await page.addInitScript(() =>
    localStorage.setItem(
      'oblune/DeviceStorage/hasAcknowledgedMessagingRulesLastTime',
      JSON.stringify(new Date().toISOString()),
    ),
  );
  await signIn(page, email);
  await page.getByRole('tab', { name: /^Chats/ }).click();
}

async function say(page: Page, text: string) {
  await page.getByPlaceholder('Say something...').fill(text);
  await button(page, 'Send').click();
}

const hold = (page: Page, text: string) => message(page, text).click({ delay: 700 });

/** Somebody else on a phone of their own. */
async function another(page: Page, email: string) {
  const context = await page
    .context()
    .browser()!
    .newContext({
      baseURL: new URL(page.url()).origin,
      viewport: { width: 390, height: 844 },
      hasTouch: true,
    });
  const other = await context.newPage();
  await openChats(other, email);
  return other;
}

test.beforeEach(({ control }) => control('chat-habits', { isAnswering: false }));

test('two people talk, react, answer and take back', async ({ page: ravi, control }) => {
  await openChats(ravi, RAVI);
  const ines = await another(ravi, INES);
  await button(ravi, /^Ines Aguiar/).click();
  await button(ines, /^Ravi Menon/).click();

  const field = ravi.getByPlaceholder('Say something...');
  await field.fill('Heard the new one?');
  await field.press('Enter');
  await expect(ravi.getByText('Sent', { exact: true })).toBeVisible();
  await hold(ines, 'Heard the new one?');
  const reacting = 'PUT /chat/channels/:cid/messages/:message/reactions/:type';
  await control('next', { operation: reacting, answer: 'delay', milliseconds: 700 });
  const reaction = button(ines, '🤩');
  await reaction.click();
  await expect(ines.locator('[aria-busy=true]', { has: reaction })).toBeVisible();
  await expect(button(ravi, 'Reactions: 🤩 1')).toBeVisible();

  await hold(ines, 'Heard the new one?');
  await button(ines, 'Reply').click();
  await say(ines, 'Four times.');
  await expect(message(ravi, 'Four times.')).toContainText('Heard the new one?');

  const deletion = { operation: 'DELETE /chat/channels/:cid/messages/:message', milliseconds: 1000 };
  await control('next', { ...deletion, answer: 'fail', status: 403 });
  await hold(ravi, 'Heard the new one?');
  await button(ravi, 'Unsend').click();
  const leaving = ravi.locator('[role=article][aria-busy=true]');
  await expect(leaving, 'nobody has to press again').toBeVisible();
  const failure = ravi.getByText('Something went wrong, please try again');
  await expect(failure).toBeVisible();
  const { y } = (await field.boundingBox())!;
  // Until the menu has gone, the field is covered anyway.
  const getFoot = async () => ((box) => box!.y + box!.height)(await failure.boundingBox());
  await expect.poll(getFoot, 'the notice leaves the field free').toBeLessThan(y);
  await expect(leaving).toBeHidden();
  await hold(ines, 'ravi.wav, Heard the new one?');
  await expect(button(ines, 'Copy')).toBeVisible();
  await hold(ravi, 'Heard the new one?');
  await button(ravi, 'Unsend').click();
  await expect(button(ines, 'Copy')).toBeHidden();
  await expect(message(ines, 'ravi.wav, Heard the new one?')).toBeHidden();
  await expect(message(ines, 'Four times.')).toContainText('Message deleted');

  await hold(ravi, 'Four times.');
  await button(ravi, 'Reply').click();
  const chooser = ravi.waitForEvent('filechooser');
  await button(ravi, 'Send photos').click();
  await (await chooser).setFiles(SUNRISE);
  await expect(message(ines, 'ravi.wav, Photo')).toContainText('Four times.');

  await hold(ravi, 'ravi.wav, Photo');
  await button(ravi, 'Unsend').click();
  await expect(message(ravi, 'ravi.wav, Photo')).toBeHidden();
  await expect(ravi.locator('[aria-live]'), 'what stands last again isn’t announced as new').toBeEmpty();
  await button(ines, 'Back').click();
  await expect(button(ines, /^Ravi Menon/)).not.toHaveAccessibleName(/unread/);
  await ines.reload();
  await ines.getByRole('tab', { name: /^Chats/ }).click();
  await expect(button(ines, /^Ravi Menon/)).toHaveAccessibleName(/Message deleted/);
  await ines.context().close();
  await expect(ravi.getByText('Active Just now', { exact: true })).toBeVisible();

  await field.fill('Goodnight, @ines');
  await expect(ravi.getByRole('menu')).toBeVisible();
  await field.press('Enter');
  await expect(message(ravi, 'Goodnight, @ines')).toBeVisible();
});

test('a chat that is closed to somebody says so, and leads back', async ({ page }) => {
  await openChats(page, RAVI);
  await page.route('**/query', (route) => route.fulfill({ status: 403, body: '<h1>Closed</h1>' }));
  await button(page, /^Theo Baptiste/).click();
  await expect(page.getByText('This isn’t here any more')).toBeVisible();
  await expect(button(page, 'Try again')).toBeHidden();
  await button(page, 'Back').last().click();
  await expect(button(page, /^Theo Baptiste/)).toBeVisible();
});

test('messages and photos that wait for a connection are sent once, also after a restart', async ({
  page,
}) => {
  await openChats(page, RAVI);
  await button(page, /^Theo Baptiste/).click();
  await expect(button(page, /^Photo 1 of/).last()).toBeVisible();
  await page.context().setOffline(true);
  await say(page, 'Still in the tunnel');
  await expect(message(page, 'Still in the tunnel')).toBeVisible();
  await expect(page.getByText('Sent', { exact: true })).toBeHidden();

  await page.context().setOffline(false);
  await expect(page.getByText('Sent', { exact: true })).toBeVisible({ timeout: 20_000 });

  const reopen = async () => {
    await page.reload();
    await page.getByRole('tab', { name: /^Chats/ }).click();
    await button(page, /^Theo Baptiste/).click();
  };
  const SENDING = /\/chat\/(images|channels\/.*\/messages\/)/;
  await page.route(SENDING, (route) => route.abort());
  await say(page, 'Another tunnel');
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Send photos').click();
  await (await chooser).setFiles(SUNRISE);
  const photo = message(page, 'ravi.wav, Photo');
  await expect(photo).toBeVisible();
  await reopen();
  await expect(message(page, 'Another tunnel')).toBeVisible();
  await expect(page.getByText('Waiting to be sent')).toHaveCount(2);
  await page.unroute(SENDING);
  await expect(page.getByText('Waiting to be sent')).toHaveCount(0, { timeout: 40_000 });
  await expect(photo).toHaveCount(1);
  await reopen();
  await expect(message(page, 'Still in the tunnel')).toHaveCount(1);
  await expect(message(page, 'Another tunnel')).toHaveCount(1);
});

test('a message is sent although the phone has slept longer than its tokens last', async ({
  page,
  control,
}) => {
  await openChats(page, RAVI);
  await button(page, /^Theo Baptiste/).click();
  await expect(button(page, /^Photo 1 of/).last()).toBeVisible();
  await control('clock', { milliseconds: 61 * 60_000 });
  await say(page, 'Good morning');
  await expect(page.getByText('Sent', { exact: true })).toBeVisible();
});

test('requests are accepted, deleted and blocked', async ({ page, control }) => {
  await openChats(page, RAVI);
  await page.getByRole('tab', { name: /^Requests/ }).click();
  await button(page, /^Kenji Mori/).click();
  await button(page, 'Delete').click();
  await expect(button(page, /^Kenji Mori/)).toBeHidden();
  await button(page, /^Oskar Brandt/).click();
  await button(page, 'Block').click();
  await expect(button(page, /^Oskar Brandt/)).toBeHidden();

  await button(page, /^Paloma Ruiz/).click();
  await control('next', { operation: 'RespondDirectMessageRequest', answer: 'fail' });
  await button(page, 'Accept').click();
  const failure = page.getByText('Something went wrong, please try again');
  await expect(failure).toBeVisible();
  await expect(failure).toBeHidden();
  // She is in all the same.
  await control('next', { operation: 'POST /chat/channels/:cid/query', answer: 'fail' });
  await button(page, 'Accept').click();
  await say(page, 'So which song?');
  await expect(failure).toBeHidden();
  await button(page, 'Back').click();
  await page.getByRole('tab', { name: /^Messages/ }).click();
  await expect(button(page, /^Paloma Ruiz/)).toContainText('So which song?');

  await button(page, /^Paloma Ruiz/).click({ delay: 700 });
  const slowly = { answer: 'delay', milliseconds: 1500 };
  await control('next', { operation: 'PUT /chat/channels/:cid/membership', ...slowly });
  await button(page, 'Pin Chat').click();
  await expect(button(page, 'Pin Chat'), 'nobody has to press again').toBeDisabled();
  await expect(button(page, 'Pin Chat')).toBeHidden();

  await button(page, /^Show all/i).click();
  const room = button(page, /^Nocturne Avenue/).last();
  await room.click({ delay: 700 });
  await button(page, 'Leave Chat').click();
  await control('next', { operation: 'LeaveChatChannel', ...slowly });
  await button(page, 'Leave').click();
  await expect(room, 'nobody has to press again').toBeDisabled();
  await expect(room).toBeHidden();
});

test('all requests are accepted at once, and one that fails stays', async ({ page, control, backend }) => {
  // More than the list loads at first.
  for (const { handle } of fans.slice(0, 14)) {
    const fan = demoPerson(backend.world(), handle);
    fan.isVerified = true;
    const input = `{ profileId: ${fan.id}, recipientProfileId: 1001, message: "Hi" }`;
    const query = `mutation { sendDirectMessageRequest(input: ${input}) { channelId } }`;
    await control('as', { handle, query });
  }
  await openChats(page, RAVI);
  const requests = page.getByRole('tab', { name: /^Requests/ });
  await requests.click();
  await control('next', { operation: 'PUT /chat/channels/:cid/membership', answer: 'fail' });
  for (const left of [/^Requests.*1$/, 'Requests']) {
    await button(page, /Accept All/).click();
    await expect(page.getByRole('tab', { name: 'Messages', selected: true })).toBeVisible();
    await expect(requests).toHaveAccessibleName(left);
    await requests.click();
  }
  await expect(page.getByText('No message requests')).toBeVisible();
});

test('a refused block stays in the conversation, a block leaves it', async ({ page, control }) => {
  await openChats(page, RAVI);
  await button(page, /^Theo Baptiste/).click();
  const block = async () => {
    await button(page, 'Block or report').click();
    await button(page, 'Block').click();
    await page.getByText(/block this user\?/).waitFor();
    await button(page, 'Block').click();
  };

  await control('next', { operation: 'BlockProfile', answer: 'refuse' });
  await block();
  await expect(page.getByText('Error blocking user')).toBeVisible();
  await expect(page.getByPlaceholder('Say something...')).toBeVisible();

  await block();
  await expect(page.getByText('=theo.b has been blocked')).toBeVisible();
  await expect(page.getByPlaceholder('Say something...')).toBeHidden();
});

test('nobody writes to people who have blocked them or have gone', async ({ page, control }) => {
  const leave = 'mutation { deleteUserProfile(input: { profileId: 1005 }) { success } }';
  await control('as', { handle: 'theo.b', query: leave });
  await openChats(page, RAVI);
  await button(page, /^Hugo Tansley/).click();
  await expect(page.getByText('You can’t write here right now')).toBeVisible();
  await expect(page.getByRole('textbox')).toBeHidden();
  await button(page, 'Back').click();

  await button(page, /^Unavailable/).click();
  await expect(page.getByText('You can’t write here anymore')).toBeVisible();
  await expect(page.getByText('Theo Baptiste')).toBeHidden();
});

test('whoever is removed from a room, or leaves it on another device, is led out', async ({
  page,
  control,
  bridge,
}) => {
  await openChats(page, RAVI);
  await button(page, /^Night Bus/).click();
  await button(page, /^Night Bus, \d+ members/).click();
  await expect(page.getByRole('link', { name: 'Idris' })).toBeVisible();
  const kick = `mutation {
    kickChatChannelMember(input: { chatRoomId: "community-channel-night-bus", profileId: 1001 }) { success }
  }`;
  await control('as', { handle: 'greta', query: kick });
  await expect(page.getByText('You were removed from Night Bus')).toBeVisible();
  await expect(page.getByRole('tab', { name: /^Messages/ })).toBeVisible();
  await expect(button(page, /^Night Bus/)).toBeHidden();
  await bridge('navigate', 'Channel', { chatChannelExternalId: 'community-channel-night-bus' });
  await expect(button(page, 'Join Chat'), 'nobody waits in a room that they don’t belong to').toBeVisible();
  await button(page, 'Cancel').click();

  await button(page, /^Low Tides/).click();
  await expect(page.getByRole('textbox')).toBeVisible();
  const leave = `mutation {
    leaveChatRoom(input: { chatRoomId: "artist-channel-lowtides", profileId: 1001 }) { success }
  }`;
  await control('as', { handle: 'ravi.wav', query: leave });
  await expect(page.getByText('You left Low Tides')).toBeVisible();
});

test('unverified people are led to the verification before they can write', async ({ page, bridge }) => {
  await openChats(page, 'noor@oblune.test');
  await bridge('navigate', 'NewMessage', { profileId: 1002, name: 'Ines', avatarColourMix: 1 });
  await say(page, 'Hello there');
  await expect(page.getByText('Verify now to let more people message you!')).toBeVisible();
  await button(page, 'Close').click();
  await expect(page.getByPlaceholder('Say something...')).toHaveValue('Hello there');
});

test('on a short phone the greetings stay clear of what is chosen above them', async ({ page, bridge }) => {
  // What a keyboard leaves of 640.
  await page.setViewportSize({ width: 360, height: 340 });
  await openChats(page, RAVI);
  await bridge('navigate', 'QuickChatMessage', { profileId: 1002 });
  const way = page.getByRole('radio', { name: 'Direct' });
  const { y, height } = (await way.boundingBox())!;
  expect((await button(page, 'yooo').boundingBox())!.y).toBeGreaterThan(y + height);
});

test('what is written beside a greeting goes on in the conversation, also after a look at the profile', async ({
  page,
  bridge,
  control,
}) => {
  await openChats(page, RAVI);
  await bridge('navigate', 'NewMessage', { profileId: MATEO, name: 'Mateo Rivas' });
  const field = page.getByPlaceholder('Say something...');
  await field.fill('About tonight');
  await control('next', { operation: 'SendDirectMessageRequest', answer: 'delay', milliseconds: 1500 });
  const answered = page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('mutation SendDirectMessageRequest(')),
  );
  await button(page, 'heyy').click();
  await button(page, 'Mateo Rivas').first().click();
  await expect(page.getByRole('heading', { name: 'Mateo Rivas' })).toBeVisible();
  await answered;
  await bridge('pressBack');
  await expect(message(page, 'heyy')).toBeVisible();
  await expect(field.last()).toHaveValue('About tonight');
});

for (const sender of [
  'the second form',
  'the first form, after a look at the second',
  'a form in another tab',
])
  test(`what is written beside a greeting is sent once, by ${sender}`, async ({ page, bridge, control }) => {
    await openChats(page, RAVI);
    await bridge('navigate', 'NewMessage', { profileId: FELIX, name: 'Felix Noll' });
    const field = page.getByPlaceholder('Say something...');
    await field.fill('About tonight');
    await control('next', { operation: 'SendDirectMessageRequest', answer: 'delay', milliseconds: 5000 });
    const answered = page.waitForResponse((response) =>
      Boolean(response.request().postData()?.includes('mutation SendDirectMessageRequest(')),
    );
    await button(page, 'heyy').click();
    if (sender === 'a form in another tab') {
      await page.getByRole('tab', { name: 'Feed' }).click();
      await bridge('navigate', 'Profile', { profileId: FELIX });
    } else {
      await button(page, 'Felix Noll').first().click();
    }
    await button(page, 'Send a message to Felix Noll').click();
    await expect(field).toHaveCount(2);
    await answered;
    if (sender === 'the first form, after a look at the second') {
      // The answer would change the first one by now.
      await page.waitForTimeout(500);
      await bridge('pressBack');
      await bridge('pressBack');
    }
    await button(page, 'Send').last().click();
    await expect(message(page, 'About tonight')).toBeVisible();
    await expect(page.getByRole('textbox', { name: 'Say something...' })).toHaveValue('');
  });

test('a chatroom is founded once, also by a form that is opened again meanwhile', async ({
  page,
  bridge,
  control,
}) => {
  await openChats(page, RAVI);
  const params = { artistId: MIRA_SOL, communityChatChannelVisibility: 'private' };
  await bridge('navigate', 'CreateCommunityChatChannel', params);
  const name = page.getByLabel('Name', { exact: true });
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Upload image').click();
  await (await chooser).setFiles(SUNRISE);
  await name.fill('Needle Down Club');
  await page.getByLabel('About', { exact: true }).fill('Late records.');
  // The picture takes its place once it has arrived; before that, nothing is sent.
  await expect(page.getByText('Upload', { exact: true })).toBeHidden();
  await control('next', { operation: 'CreateCommunityChatChannel', answer: 'delay', milliseconds: 6000 });
  const create = button(page, 'Create Chatroom');
  await create.click();
  await button(page, 'Cancel').click();
  await expect(name).toBeHidden();
  await bridge('navigate', 'CreateCommunityChatChannel', params);
  await expect(name).toHaveValue('Needle Down Club');
  await expect(create).toBeDisabled();
  await expect(name).toHaveValue('');
  await expect(page.getByText('Mira Sol').last()).toBeVisible();
  // Whoever closed the first form isn't led into the room.
  await page.waitForTimeout(1000);
  await expect(create).toBeVisible();
});

test('a private channel is founded, lets somebody in, and removes them again', async ({
  page: ravi,
  bridge,
  control,
}) => {
  await openChats(ravi, RAVI);
  await bridge('navigate', 'CreateCommunityChatChannelVisibilitySelect', { artistId: MIRA_SOL });
  await button(ravi, 'Private').click();
  const chooser = ravi.waitForEvent('filechooser');
  await button(ravi, 'Upload image').click();
  await (await chooser).setFiles(SUNRISE);
  await ravi.getByLabel('Name', { exact: true }).fill('Kazoo Club');
  await ravi.getByLabel('About', { exact: true }).fill('Late records.');
  await button(ravi, 'Add Condition').dblclick();
  await button(ravi, 'Follow Artist').click();
  await ravi.getByPlaceholder('Search...').fill('mira');
  await ravi.getByRole('link', { name: 'Mira Sol' }).click();
  await button(ravi, 'Create Chatroom').click();
  await expect(ravi.getByText(/^Your channel name contains offensive language/)).toBeVisible();
  await button(ravi, 'Try Again').click();
  await ravi.getByLabel('Name', { exact: true }).fill('Needle Down Club');
  await button(ravi, 'Create Chatroom').click();
  // The list beneath names the channel as well.
  const header = button(ravi, /^Needle Down Club, \d/);
  await expect(header).toBeVisible();

  const ines = await another(ravi, INES);
  await ines.evaluate(
    (profileId) => (window as any).oblune.navigate('Profile', { profileId, isArtist: true }),
    MIRA_SOL,
  );
  await button(ines, /Needle Down Club/).click();
  await button(ines, 'Request to Join').click();
  await expect(button(ines, 'Request Sent')).toBeVisible();

  await header.click();
  await button(ravi, /^Accept/).click();
  await expect(ravi.getByText('Pending', { exact: true })).toBeHidden();
  await expect(ravi.getByRole('link', { name: 'Ines Aguiar' })).toBeVisible();

  await button(ravi, 'Options for Ines Aguiar').click();
  await button(ravi, 'Kick').click();
  // On a slow line, the members are read again much later.
  await control('next', { operation: 'KickChatChannelMember', answer: 'delay', milliseconds: 8000 });
  await ravi.getByRole('dialog', { name: 'Kick Member' }).getByRole('button', { name: 'Kick' }).click();
  await expect(ravi.getByRole('link', { name: 'Ines Aguiar' })).toBeHidden({ timeout: 5000 });
  await ines.context().close();
});

test('closing the sheet while joining leads nowhere else', async ({ page, bridge, control }) => {
  await openChats(page, RAVI);
  await control('next', { operation: 'JoinChatChannel', answer: 'fail' });
  await bridge('navigate', 'JoinArtistChatRoom', { chatChannelExternalId: 'artist-channel-talaferrin' });
  await button(page, 'Join Now').click();
  const failure = page.getByRole('status').filter({ hasText: 'Something went wrong' }).last();
  await expect(failure).toBeVisible();
  const { y } = (await failure.boundingBox())!;
  expect(y, 'above the buttons of the sheet').toBeLessThan(300);
  await control('next', { operation: 'JoinChatChannel', answer: 'delay', milliseconds: 1500 });
  const answer = page.waitForResponse(
    (response) => !!response.request().postData()?.includes('JoinChatChannel'),
  );
  await button(page, 'Join Now').click();
  await page.goBack();
  await answer;
  await expect(button(page, 'Tala Ferrin')).toBeVisible();
  await page.getByRole('tab', { name: /^Requests/ }).click();
  await expect(button(page, /^Paloma Ruiz/)).toBeVisible();
});

test('a free track leads into its artist’s room', async ({ page, bridge }) => {
  await openChats(page, 'noor@oblune.test');
  await bridge('navigate', 'JoinArtistChatRoom', { chatChannelExternalId: 'artist-channel-talaferrin' });
  const isTurning = () =>
    page.evaluate(() =>
      document
        .getAnimations()
        .flatMap(({ effect }) => (effect as KeyframeEffect).getKeyframes())
        .some(({ transform }) => String(transform).startsWith('rotate')),
    );
  await expect.poll(isTurning, 'the fans go round the record').toBe(true);
  await button(page, 'Collect Track').click();
  await page.getByRole('dialog').getByLabel('Daisy, Tala Ferrin').click();
  await button(page, 'Collect track').click();
  await button(page, /^claim now$/i).click();
  await expect(button(page, /^Tala Ferrin, \d/)).toBeVisible();
});

test('a room that is found late doesn’t open for somebody who has gone elsewhere', async ({
  page,
  bridge,
  control,
}) => {
  await openChats(page, RAVI);
  await bridge('navigate', 'ArtistChatChannelsList', { artistId: MIRA_SOL, artistName: 'Mira Sol' });
  await button(page, /^Second Voice/).waitFor();
  await control('next', { operation: 'POST /chat/channels', answer: 'delay', milliseconds: 1000 });
  const search = page.waitForResponse(/\/chat\/channels$/);
  await button(page, /^Second Voice/).click();
  await page.goBack();
  await search;
  await page.waitForTimeout(500);
  await expect(page.getByRole('heading', { name: 'Second Voice' })).toBeHidden();

  await bridge('navigate', 'ArtistChatChannelsList', { artistId: MIRA_SOL, artistName: 'Mira Sol' });
  await button(page, /^Second Voice/).click();
  await expect(page.getByRole('heading', { name: 'Second Voice' })).toBeVisible();
});

test('of two chats that are tapped at once, one opens', async ({ page, bridge }) => {
  await openChats(page, RAVI);
  const rows = await Promise.all(
    [/^Ines Aguiar/, /^Theo Baptiste/].map((name) => button(page, name).elementHandle()),
  );
  await page.evaluate((both) => both.forEach((row) => (row as HTMLElement).click()), rows);
  await expect(page.getByPlaceholder('Say something...')).toBeVisible();
  await bridge('pressBack');
  await expect(button(page, /^Ines Aguiar/)).toBeVisible();
  await expect(page.getByPlaceholder('Say something...')).toBeHidden();
});

test('a long conversation goes back to its first message, and stays there while others write', async ({
  page,
  control,
}) => {
  await openChats(page, RAVI);
  let asked = 0;
  await page.route('**/query', (route) => {
    if (!route.request().postData()?.includes('"before"')) return route.fallback();
    asked++;
    return route.fulfill({ status: 500, json: {} });
  });
  await button(page, 'Low Tides').click();
  await expect(page.getByRole('article').last(), 'the newest is read last').toBeInViewport();
  await button(page, 'Try again').waitFor({ state: 'attached' });
  await page.waitForTimeout(1000);
  expect(asked).toBe(1);
  await page.unroute('**/query');
  await button(page, 'Try again').click();
  await page.mouse.move(200, 450);
  const first = message(page, 'lowtides, Hello. Is this on?');
  await expect(async () => {
    await page.mouse.wheel(0, -3000);
    await expect(first).toBeInViewport({ timeout: 100 });
  }).toPass({ timeout: 40_000, intervals: [100] });

  const cid = 'messaging:artist-channel-lowtides';
  const many = Array.from({ length: 40 }, (_, place) => `Encore ${place}`);
  const field = page.getByPlaceholder('Say something...');
  await field.focus();
  await Promise.all(many.map((text) => control('chat-message', { cid, from: 1002, text })));
  await page.waitForTimeout(1500);
  await expect(first).toBeInViewport();
  await expect(field).toBeFocused();
  await swipe(page, { x: 200, y: 300 }, { x: 200, y: 500 });
  await expect(field, 'a finger puts the keyboard away').not.toBeFocused();
});

test('a message that wasn’t sent is deleted for good', async ({ page, control }) => {
  await openChats(page, RAVI);
  await button(page, /^Ines Aguiar/).click();
  await control('next', { operation: 'PUT /chat/channels/:cid/messages/:message', answer: 'refuse' });
  await say(page, 'On second thoughts');
  await message(page, /On second thoughts, Not sent$/).click();
  await button(page, 'Delete').click();
  await expect(message(page, /On second thoughts/)).toBeHidden();
  await page.reload();
  await page.getByRole('tab', { name: /^Chats/ }).click();
  await button(page, /^Ines Aguiar/).click();
  await expect(message(page, /Doors at eight/)).toBeVisible();
  await expect(message(page, /On second thoughts/)).toBeHidden();
});

test('a very long message leaves the others in sight, and opens whole', async ({ page, control }) => {
  await openChats(page, RAVI);
  await button(page, /^Ines Aguiar/).click();
  const text = Array.from({ length: 3000 }, (_, line) => `verse ${line + 1}`).join('\n');
  await control('chat-message', { cid: 'messaging:private-channel-1001-1002', from: 1002, text });
  await button(page, 'See more').click();
  const whole = page.getByRole('dialog', { name: 'Message' });
  await expect(whole.getByText('verse 3000')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(whole).toBeHidden();
  await expect(message(page, /Doors at eight/)).toBeInViewport();
});
