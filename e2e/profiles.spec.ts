import type { Page, Request } from '@playwright/test';

import { expect, signIn, test, type Bridge } from './support/test';
import { restingPlace, swipe } from './support/touch';

const RAVI = 1001;
const INES = 1002;
const LOU = 1004;
const NOOR = 1010;
const MIRA_SOL = 1031;
const LOW_TIDES = 1032;
/** Nobody has written to them yet. */
const BAO = 1052;
/** `Node.DOCUMENT_POSITION_PRECEDING`, which only browsers have. */
const PRECEDING = 2;

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

async function openProfile(page: Page, bridge: Bridge, profileId: number, isArtist?: boolean) {
  await expect(page.getByRole('tablist').first()).toBeVisible();
  await bridge('navigate', 'Profile', { profileId, isArtist });
}

async function pullDown(page: Page) {
  await page.mouse.move(195, 300);
  await page.mouse.down();
  await page.mouse.move(195, 400, { steps: 5 });
  await page.mouse.move(195, 640, { steps: 10 });
  await page.mouse.up();
}

const topOf = async (page: Page, name: string) => (await tab(page, name).last().boundingBox())!.y;

test('four pages share one header, which stays where it was from page to page', async ({ page, bridge }) => {
  await signIn(page, 'ravi@oblune.test');
  await openProfile(page, bridge, INES);
  await expect(page.getByText('I plan my holidays around support acts.')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'About me' })).toBeAttached();
  const resting = await topOf(page, 'Posts');

  await page.mouse.move(195, 700);
  await page.mouse.wheel(0, 200);
  await expect.poll(() => topOf(page, 'Posts')).toBeCloseTo(resting - 200, -1);
  await tab(page, 'Replies').click();
  await expect(tab(page, 'Replies')).toHaveAttribute('aria-selected', 'true');
  expect(await topOf(page, 'Posts')).toBeCloseTo(resting - 200, -1);

  // However far a page scrolls, the tabs stay below the bar with the handle.
  await page.mouse.wheel(0, 1200);
  await expect.poll(() => topOf(page, 'Posts')).toBeCloseTo(86, -1);
  await tab(page, 'Posts').click();
  await expect(
    page
      .getByText(/Night two/)
      .filter({ visible: true })
      .first(),
  ).toBeInViewport();
  expect(await topOf(page, 'Posts')).toBeCloseTo(86, -1);
});

test('a screen reader meets a profile from its top to its foot', async ({ page, bridge }) => {
  await signIn(page, 'ravi@oblune.test');
  await openProfile(page, bridge, INES);
  await expect(page.getByRole('heading', { name: 'About me' })).toBeAttached();
  const heading = (name: string) => page.getByRole('heading', { name, exact: true }).last();
  const parts = [heading('Ines Aguiar'), tab(page, 'Replies').last(), heading('About me')];
  for (const [place, part] of parts.slice(1).entries()) {
    const before = await parts[place]!.elementHandle();
    expect(await part.evaluate((one, other) => one.compareDocumentPosition(other!), before)).toBe(PRECEDING);
  }
});

test('the tabs of one’s own profile don’t move when it has loaded', async ({ page, bridge, control }) => {
  const edit = button(page, 'Edit Profile');
  await signIn(page, 'ravi@oblune.test');
  await control('next', { operation: 'GetPublicProfilePage', answer: 'delay', milliseconds: 1500 });
  await openProfile(page, bridge, RAVI);
  await expect(tab(page, 'Posts')).toBeInViewport();
  const waiting = await topOf(page, 'Posts');
  await expect(edit).toBeVisible();
  expect(Math.abs((await topOf(page, 'Posts')) - waiting)).toBeLessThan(5);
});

test('on a low phone, the invitation to an empty wall lies above the player', async ({ page, bridge }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await signIn(page, 'noor@oblune.test');
  await openProfile(page, bridge, INES);
  await button(page, /^Play /).click();
  await openProfile(page, bridge, NOOR);
  const invitation = (await button(page, 'Add your first vinyl').boundingBox())!;
  const player = (await button(page, 'Pause').boundingBox())!;
  expect(invitation.y + invitation.height).toBeLessThan(player.y);
});

test('on a low phone, a page with nothing on it shows its words when it is turned to, and at its end', async ({
  page,
  bridge,
}) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await page.route('**/api/graphql', (route) =>
    route.request().postData()?.includes('query GetPublicProfileFeedPosts(')
      ? route.fulfill({ json: { data: { publicProfileFeedPosts: { data: [], total: 0 } } } })
      : route.continue(),
  );
  await signIn(page, 'ravi@oblune.test');
  await openProfile(page, bridge, NOOR);
  await expect(page.getByRole('heading', { name: 'Noor Haddad' })).toBeVisible();
  await tab(page, 'Posts').click();
  const placeOfWords = async () => (await page.getByText('No post yet').boundingBox())!.y;
  const foot = await topOf(page, 'Feed');
  await expect.poll(placeOfWords).toBeLessThan(foot - 50);

  await page.mouse.move(180, 540);
  await page.mouse.wheel(0, 3000);
  await expect.poll(() => topOf(page, 'Posts')).toBeCloseTo(86, -1);
  expect(await placeOfWords()).toBeGreaterThan(143);
});

test('a press beside the quick messages reaches the page, which is found again where it was left', async ({
  page,
  bridge,
  control,
}) => {
  await signIn(page, 'ravi@oblune.test');
  await openProfile(page, bridge, INES);
  const message = page.getByText('heyy', { exact: true });
  const { x, y } = await restingPlace(message);
  await page.mouse.click(x - 80, y + 10);
  await expect(page.getByRole('button', { name: /^Pause/ }).first()).toBeVisible();

  const subject = page.getByText('Long Climbs', { exact: true });
  const place = async () => (await subject.boundingBox())!.y;
  await subject.scrollIntoViewIfNeeded();
  await page.waitForTimeout(300);
  const before = await place();
  await subject.click();
  await expect(page.getByText('Start now →')).toBeVisible();
  await bridge('pressBack');
  await expect(page.getByText('Start now →')).toBeHidden();
  expect(await place()).toBeCloseTo(before, -1);

  // Whoever scrolls down is reading; on the way back they are there again.
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, 100);
  await expect(message).not.toBeInViewport();
  await page.mouse.wheel(0, -50);
  await expect(message).toBeInViewport({ ratio: 1 });

  // Another greeting doesn't wait for the first one's answer.
  await control('next', { operation: 'PUT /chat/channels/:cid/messages/:message', answer: 'hang' });
  await message.click();
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('textbox').fill('And typed');
  await sheet.getByRole('button', { name: 'Send', exact: true }).click();
  await sheet.getByText('yooo').click({ timeout: 5000 });
  await expect(sheet.getByText('yooo')).toHaveCount(2);
  await page.waitForTimeout(1000);
  // Closing the app loses none.
  await page.reload();
  await expect(page.getByRole('tab', { name: 'For You' })).toBeVisible();
  await bridge('navigate', 'Channel', { chatChannelExternalId: 'private-channel-1001-1002' });
  await expect(page.getByRole('article', { name: /yooo/ })).toBeVisible();

  // On a low screen they would cover the tabs.
  await page.setViewportSize({ width: 360, height: 640 });
  await openProfile(page, bridge, NOOR);
  await expect(page.getByText('Noor Haddad').last()).toBeVisible();
  const below = async () => (await message.last().boundingBox())!.y - (await topOf(page, 'Replies'));
  await expect.poll(below).toBeGreaterThan(40);
});

test('greetings arrive in the order of the presses, also from a sheet that was opened again', async ({
  page,
  bridge,
  control,
}) => {
  await control('chat-habits', { isAnswering: false });
  await signIn(page, 'ravi@oblune.test');
  await openProfile(page, bridge, BAO);
  const greeting = (text: string) => page.getByText(text, { exact: true }).last();
  await control('next', { operation: 'SendDirectMessageRequest', answer: 'delay', milliseconds: 4000 });
  await greeting('heyy').click();
  const sheet = page.getByRole('dialog');
  await expect(sheet.getByText('heyy')).toHaveCount(2);
  await sheet.getByText('yooo').click();
  await expect(sheet.getByText('yooo')).toHaveCount(2);
  await bridge('pressBack');
  await expect(sheet).toBeHidden();
  await greeting('wassup').click();
  await expect(sheet.getByText('wassup')).toHaveCount(2);
  await page.waitForTimeout(4000);
  await bridge('navigate', 'Channel', { chatChannelExternalId: `private-channel-1001-${BAO}` });
  const messages = page.getByRole('article');
  await expect(messages).toHaveCount(3);
  await expect(messages).toContainText(['heyy', 'yooo', 'wassup']);
});

test('a finger that begins on a photo scrolls the page', async ({ page, bridge }) => {
  await signIn(page, 'ravi@oblune.test');
  await openProfile(page, bridge, INES);
  // Past the first page there is nothing: the browser must not go back.
  await expect(page.getByRole('heading', { name: 'About me' })).toBeAttached();
  await swipe(page, { x: 80, y: 640 }, { x: 320, y: 640 });
  await tab(page, 'Posts').click();
  await expect(tab(page, 'Posts')).toHaveAttribute('aria-selected', 'true');
  const photo = page.getByRole('button', { name: 'Photo 1 of 1' }).filter({ visible: true }).first();
  await photo.scrollIntoViewIfNeeded();
  const { x, y } = (await photo.boundingBox())!;

  await swipe(page, { x: x + 20, y: y + 10 }, { x: x + 20, y: y - 140 });
  await expect.poll(async () => (await photo.boundingBox())!.y).toBeLessThan(y - 100);
});

test('pulling a page down reloads the profile', async ({ page, bridge }) => {
  await signIn(page, 'ravi@oblune.test');
  await openProfile(page, bridge, INES);
  await expect(page.getByRole('heading', { name: 'About me' })).toBeAttached();

  const reloaded = page.waitForRequest((request) => {
    const body = request.postData() ?? '';
    return body.includes('query GetPublicProfilePage') && body.includes(String(INES));
  });
  await pullDown(page);
  await reloaded;
});

test('what an artist has released stays when reading it again fails', async ({ page, bridge }) => {
  await signIn(page, 'ravi@oblune.test');
  await openProfile(page, bridge, MIRA_SOL, true);
  await tab(page, 'Music').click();
  const titles = ['Latest Releases', 'Albums', 'Tracks'].map((name) =>
    page.getByRole('heading', { name, exact: true }),
  );
  for (const title of titles) await expect(title).toBeVisible();

  const isRead = (request: Request) => !!request.postData()?.includes('query GetOwnedPaginatedItems');
  await page.route('**/*', (route) =>
    isRead(route.request()) ? route.fulfill({ status: 500, body: '{}' }) : route.fallback(),
  );
  let failures = 0;
  page.on('response', (response) => void (failures += Number(isRead(response.request()))));
  await pullDown(page);
  // Both lists, each with its second try.
  await expect.poll(() => failures).toBe(4);
  await page.waitForTimeout(300);
  for (const title of titles) await expect(title).toBeVisible();
});

test('where following can’t be read, the page tells it, and without a page there is no button', async ({
  page,
  bridge,
}) => {
  await signIn(page, 'ravi@oblune.test');
  const failed: string[] = [];
  await page.route('**/api/graphql', async (route) => {
    const body = route.request().postData() ?? '';
    if (!body.includes('query isFollowingProfile')) return route.fallback();
    await route.fulfill({ status: 500, body: '{}' });
    failed.push(body);
  });
  const readButtons = async (profileId: number) => {
    // Each read has a second try.
    await expect.poll(() => failed.filter((body) => body.includes(String(profileId))).length).toBe(2);
    await page.waitForTimeout(300);
    return page
      .getByRole('button', { name: /^Follow(ing)?$/ })
      .filter({ visible: true })
      .allTextContents();
  };
  await openProfile(page, bridge, LOW_TIDES, true);
  expect(await readButtons(LOW_TIDES)).toEqual(['Following']);
  await bridge('navigate', 'FollowInfo', { profileId: MIRA_SOL, direction: 'Followers', count: 3 });
  expect(await readButtons(MIRA_SOL)).toEqual([]);
});

test('a follow shows at once, is undone when refused, and ends after a question', async ({
  page,
  bridge,
  control,
}) => {
  await signIn(page, 'ravi@oblune.test');
  await openProfile(page, bridge, MIRA_SOL, true);
  await expect(page.getByRole('heading', { name: 'Mira Sol' })).toBeVisible();

  await control('next', { operation: 'FollowProfile', answer: 'refuse', milliseconds: 800 });
  await button(page, 'Follow').click();
  await expect(button(page, 'Following')).toBeVisible();
  await expect(button(page, 'Follow')).toBeVisible();

  // The second tap of a double tap asks nothing.
  await button(page, 'Follow').dblclick();
  await page.waitForTimeout(300);
  await button(page, 'Following').click();
  await expect(page.getByText('Unfollow =mirasol?')).toBeVisible();
  await button(page, 'Cancel').click();
  await expect(button(page, 'Following')).toBeVisible();

  await button(page, /Followers/).click();
  await expect(
    page
      .getByRole('link', { name: /=ravi\.wav/ })
      .filter({ visible: true })
      .last(),
  ).toBeInViewport();
});

test('the second tap of a double tap presses nothing on the screen that the first has opened', async ({
  page,
  bridge,
}) => {
  await signIn(page, 'ravi@oblune.test');
  await openProfile(page, bridge, MIRA_SOL, true);
  const { x, y } = await restingPlace(button(page, /Followers/));

  await page.mouse.click(x + 20, y + 5);
  const row = page.getByRole('link', { name: /=theo\.b/ }).last();
  await expect(row).toBeInViewport();
  await page.mouse.down({ clickCount: 2 });
  await page.mouse.up({ clickCount: 2 });
  // Somebody's profile would be there by now.
  await page.waitForTimeout(600);
  await expect(tab(page, 'Overview')).toBeHidden();

  await row.click();
  await expect(page.getByRole('heading', { name: 'Theo Baptiste' })).toBeInViewport();
});

async function block(page: Page) {
  await button(page, 'More actions').click();
  await button(page, 'Block').click();
  await page.getByText(/block this user\?/).waitFor();
  await button(page, 'Block').click();
}

test('the posts of somebody who was blocked are gone from the list they were opened from', async ({
  page,
  bridge,
}) => {
  await signIn(page, 'ravi@oblune.test');
  await expect(page.getByRole('tablist').first()).toBeVisible();
  await bridge('navigate', 'ProfileMusicFeedPosts', { profileId: MIRA_SOL });
  const post = page.getByRole('link', { name: /Front row/ }).filter({ visible: true });
  await expect(post.last()).toBeInViewport();
  await openProfile(page, bridge, LOU);
  await block(page);
  await expect(page.getByText('Account is blocked')).toBeVisible();
  await bridge('pressBack');
  await expect(page.getByRole('heading', { name: 'Posts' }).last()).toBeInViewport();
  await expect(post).toHaveCount(0);
});

test('a blocked profile shows nothing but a name until it is unblocked', async ({
  page,
  bridge,
  control,
}) => {
  await signIn(page, 'ravi@oblune.test');
  await expect(page.getByRole('tablist').first()).toBeVisible();
  await control('next', {
    operation: 'GetPublicProfilePage',
    answer: 'delay',
    milliseconds: 1500,
    times: 2,
  });
  await openProfile(page, bridge, INES);
  await expect(button(page, 'More actions'), 'nothing is chosen in vain').toBeDisabled();

  await control('next', { operation: 'BlockProfile', answer: 'refuse' });
  await block(page);
  await expect(page.getByText('Error blocking user')).toBeVisible();
  await expect(tab(page, 'Overview')).toBeVisible();

  await control('next', { operation: 'BlockProfile', answer: 'delay', milliseconds: 4000 });
  await block(page);
  await expect(page.getByText('Account is blocked'), 'nobody has to press again').toBeVisible({
    timeout: 3000,
  });
  await expect(tab(page, 'Overview')).toBeHidden();

  await button(page, 'Unblock').click();
  await page.getByText(/unblock this user\?/).waitFor();
  await button(page, 'Unblock').click();
  await expect(tab(page, 'Overview')).toBeVisible();
});

test('a play that its listener hides disappears for others', async ({ page, bridge, control }) => {
  const hide = /^Hide Track: Soft Machinery/;
  await signIn(page, 'ravi@oblune.test');
  await expect(page.getByRole('tablist').first()).toBeVisible();
  await bridge('navigate', 'RecentlyPlayed', { profileId: RAVI });
  await button(page, 'Open hide menu').click();
  await button(page, 'Hide Track').click();
  await page.getByRole('button', { name: hide }).first().click();

  // A refused change stays marked, for another try.
  await control('next', { operation: 'ToggleItemStreams', answer: 'fail' });
  await page.getByRole('button', { name: /save/i }).click();
  await expect(page.getByText('Couldn’t save - give it another go?')).toBeVisible();
  await page.getByRole('button', { name: /save/i }).click();
  await expect(button(page, 'Open hide menu')).toBeVisible();

  const read = async (email: string) => {
    const session = await page.request.post('/api/auth/login', { data: { email, password: 'oblune-demo' } });
    const { accessToken } = await session.json();
    const query = `{ publicProfileItemStreams(profileId: ${RAVI}, take: 5) { data { item { name } } } }`;
    const answer = await page.request.post('/api/graphql', {
      data: { query },
      headers: { authorization: `Bearer ${accessToken}` },
    });
    return JSON.stringify(await answer.json());
  };
  expect(await read('ravi@oblune.test')).toContain('Soft Machinery');
  expect(await read('ines@oblune.test')).not.toContain('Soft Machinery');
});

test('a profile that was opened before can be read offline, another one says why it can’t', async ({
  page,
  bridge,
}) => {
  await signIn(page, 'ravi@oblune.test');
  await openProfile(page, bridge, INES);
  await expect(page.getByText('I plan my holidays around support acts.')).toBeVisible();
  await bridge('pressBack');

  await bridge('setOnline', false);
  await openProfile(page, bridge, INES);
  await expect(page.getByText('I plan my holidays around support acts.')).toBeVisible();
  await bridge('pressBack');
  await openProfile(page, bridge, NOOR);
  await expect(page.getByText('No Internet Connection')).toBeVisible();

  await bridge('setOnline', true);
  await expect(page.getByRole('heading', { name: 'Noor Haddad' })).toBeVisible();
});

test('an offline list says so, and missing pictures appear once the connection is back', async ({
  page,
  bridge,
}) => {
  let isCut = true;
  await page.route(/portraits/, (route) => (isCut ? route.abort() : route.continue()));
  await signIn(page, 'ravi@oblune.test');
  await expect(page.getByRole('tablist').first()).toBeVisible();
  await bridge('navigate', 'FollowInfo', { profileId: MIRA_SOL, direction: 'Followers', count: 3 });
  const follower = page.getByRole('button', { name: /=ines/ }).or(page.getByRole('link', { name: /=ines/ }));
  await expect(follower.last().getByText('I', { exact: true })).toBeVisible();

  await bridge('setOnline', false);
  await bridge('navigate', 'MusicScore', { profileId: INES });
  await expect(page.getByText('No Internet Connection').last()).toBeVisible();
  await bridge('pressBack');

  isCut = false;
  await bridge('setOnline', true);
  await expect(follower.last().getByText('I', { exact: true })).toBeHidden();
});

test('a status that can’t be answered says so, and a late answer opens nothing elsewhere', async ({
  page,
  bridge,
  control,
}) => {
  await signIn(page, 'ravi@oblune.test');
  await openProfile(page, bridge, INES);
  const status = page.getByText('Front row or nothing').last();
  const reply = page.getByPlaceholder('Reply to Ines Aguiar');

  await control('next', { operation: 'GetPrivateChatChannelId', answer: 'fail' });
  await status.click();
  await expect(page.getByText('Something went wrong, please try again')).toBeVisible();

  await control('next', { operation: 'GetPrivateChatChannelId', answer: 'delay', milliseconds: 1000 });
  const answered = page.waitForResponse((response) =>
    (response.request().postData() ?? '').includes('query GetPrivateChatChannelId'),
  );
  await status.click();
  await page.goBack();
  await answered;
  await expect(page.getByRole('tab', { name: 'For You' })).toBeVisible();
  await expect(reply).toBeHidden();

  await bridge('navigate', 'Profile', { profileId: INES });
  await status.click();
  await expect(reply).toBeVisible();
  await control('next', { operation: 'SendStatusDMRequest', answer: 'hang' });
  await button(page, 'heyy').last().click();
  await expect(button(page, 'Send').last()).toHaveAttribute('aria-busy', 'true');
});

test('the marked thumbnail is the picture on screen, also after a second tap', async ({ page, bridge }) => {
  await signIn(page, 'ravi@oblune.test');
  await expect(page.getByRole('tablist').first()).toBeVisible();
  await bridge('navigate', 'ProfileImage', { profileId: INES });
  await button(page, 'Picture 3 of 4').click();
  await expect(page.getByRole('img', { name: 'Picture 3 of 4' })).toBeInViewport({ ratio: 0.9 });
  await button(page, 'Picture 3 of 4').click();
  await page.mouse.move(195, 300);
  await page.mouse.wheel(390, 0);
  await expect(button(page, 'Picture 4 of 4')).toHaveAttribute('aria-pressed', 'true');
});

test('a photo that didn’t load in full is there as it was tapped, and can be tried again', async ({
  page,
  bridge,
}) => {
  let isCut = true;
  await page.route(/w=1536/, (route) => (isCut ? route.abort() : route.continue()));
  await signIn(page, 'ravi@oblune.test');
  await expect(page.getByRole('tablist').first()).toBeVisible();
  await bridge('navigate', 'MusicFeedPost', { feedPostId: 180 });
  await button(page, 'Photo 1 of 2').click();

  const viewer = page.getByRole('dialog', { name: 'Photos' });
  const full = viewer.getByRole('img', { name: 'Photo 1 of 2' });
  const retry = viewer.getByRole('button', { name: 'Try again' }).first();
  await expect(retry).toBeVisible();
  await expect(full).toBeHidden();
  await expect(viewer.locator('img[alt=""]').first()).not.toHaveJSProperty('naturalWidth', 0);

  isCut = false;
  await retry.click();
  await expect(full).not.toHaveJSProperty('naturalWidth', 0);
  await expect(retry).not.toBeInViewport();
});
