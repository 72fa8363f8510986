import type { Page } from '@playwright/test';

import { allowNotifications, expect, signIn, test, type Bridge } from './support/test';

const PHOTO = '/files/video/01-front-row.jpg';
const VIDEO = '/files/video/01-front-row.mp4';

async function openForm(page: Page, bridge: Bridge, kind: 'Post' | 'Review') {
  await expect(page.getByRole('tablist').first()).toBeVisible();
  await bridge('setPermission', 'photos', 'granted');
  await bridge('navigate', 'AddMusicFeedPostSheet', { screen: 'SelectMainType' });
  await page.getByRole('button', { name: new RegExp(`^${kind}:`) }).click();
  await expect(page.getByRole('heading', { name: `New ${kind}` })).toBeVisible();
}

async function aboutMira(page: Page, text: string) {
  await page.getByText('Select Artist').click();
  await page.getByRole('link', { name: 'Mira Sol' }).click();
  await expect(page.getByPlaceholder('Search')).toBeHidden();
  await page.getByLabel('Write something...').click();
  await page.keyboard.type(text);
}

async function attach(page: Page, bridge: Bridge, kind: 'Photo' | 'Video', file: string) {
  await bridge('pickPicture', file);
  await page.getByRole('button', { name: 'Photo' }).click();
  await page.getByText(kind, { exact: true }).click();
}

/** New posts are made, but no answer arrives. */
const loseAnswers = (page: Page) =>
  page.route('**/api/graphql', async (route) => {
    if (!route.request().postData()?.includes('mutation CreateFeedPost(')) return route.fallback();
    await route.fetch();
    await route.abort();
  });

const publish = (page: Page) => page.getByRole('button', { name: 'Post', exact: true }).click();

test('wherever somebody posts, the post with its artist, friend and photo appears on top of the feed', async ({
  page,
  bridge,
}) => {
  await signIn(page, 'ravi@oblune.test');
  await expect(page.getByRole('tablist').first()).toBeVisible();
  await bridge('navigate', 'Profile', { profileId: 1002 });
  await page.getByRole('tab', { name: 'Home' }).click();
  await openForm(page, bridge, 'Post');
  await aboutMira(page, 'Look at this =ines');
  await page.getByRole('option', { name: /^=ines/ }).click();
  await attach(page, bridge, 'Photo', PHOTO);
  await expect(page.getByRole('button', { name: 'Remove photo' })).toBeVisible();
  await publish(page);

  await expect(page.getByRole('heading', { name: 'New Post' })).toBeHidden();
  await expect(page.getByText('Look at this', { exact: false })).toHaveCount(1);
  await expect(page.getByRole('button', { name: 'Mira Sol' }).first()).toBeVisible();
});

test('what is missing is said beside the friends to mention', async ({ page, bridge }) => {
  await signIn(page, 'ravi@oblune.test');
  await openForm(page, bridge, 'Post');
  await page.getByLabel('Write something...').click();
  await page.keyboard.type('Look at this =');
  const friends = page.getByRole('listbox');
  await expect(friends.getByRole('option')).not.toHaveCount(0);
  await publish(page);
  const notice = await page.getByText('Select an artist first').boundingBox();
  const list = await friends.boundingBox();
  expect(notice!.y >= list!.y + list!.height || notice!.y + notice!.height <= list!.y).toBe(true);
});

test('the feed stays where it is when one’s own post arrives below a banner', async ({ page, bridge }) => {
  await signIn(page, 'ines@oblune.test');
  await expect(page.getByText('Connect your Music')).toBeVisible();
  await openForm(page, bridge, 'Post');
  await aboutMira(page, 'Nothing moves');
  await page.evaluate(() => {
    const note = ({ target }: Event) => {
      const { textContent, dataset } = target as HTMLElement;
      if (textContent?.includes('Connect your Music')) dataset.testid = 'moved';
    };
    addEventListener('scroll', note, true);
  });
  await publish(page);
  await expect(page.getByText('Nothing moves')).toHaveCount(1);
  await expect(page.getByRole('heading', { name: 'New Post' })).toBeHidden();
  await expect(page.getByTestId('moved')).toHaveCount(0);
});

test('a post that couldn’t be published is kept, and appears once', async ({ page, bridge, control }) => {
  await signIn(page, 'ravi@oblune.test');
  await control('next', { operation: 'CreateFeedPost', answer: 'refuse' });
  await openForm(page, bridge, 'Post');
  await aboutMira(page, 'Kept through a refusal');
  await publish(page);

  await expect(page.getByText('Not posted')).toBeVisible();
  await expect(page.getByText('Kept through a refusal')).toBeHidden();
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText('Kept through a refusal')).toHaveCount(1);
  await expect(page.getByText('Not posted')).toBeHidden();
});

test('a profile that is half edited in the feed’s tab stays open when its owner posts elsewhere', async ({
  page,
  bridge,
}) => {
  await signIn(page, 'ravi@oblune.test');
  await expect(page.getByRole('tablist').first()).toBeVisible();
  await bridge('navigate', 'EditProfile');
  const name = page.getByRole('textbox', { name: 'Display Name' });
  await name.fill('Ravi of the Low Notes');
  await page.getByRole('tab', { name: 'Home' }).click();
  await openForm(page, bridge, 'Post');
  await aboutMira(page, 'In between');
  await publish(page);
  await expect(page.getByRole('heading', { name: 'New Post' })).toBeHidden();
  await page.getByRole('tab', { name: 'Feed' }).click();
  await expect(name).toHaveValue('Ravi of the Low Notes');
  await bridge('pressBack');
  await expect(page.getByText('In between')).toBeVisible();
});

test('a post waits for the code that sends it', async ({ page, bridge }) => {
  await page.route(/createFeedPostQueue/, (route) => route.abort());
  await signIn(page, 'ravi@oblune.test');
  await openForm(page, bridge, 'Post');
  await aboutMira(page, 'Early bird');
  await publish(page);
  await expect(page.getByRole('heading', { name: 'New Post' })).toBeHidden();
  // By then, its author does something else.
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.waitForTimeout(2000);
  await page.unrouteAll();
  await expect(page.getByText('Early bird')).toHaveCount(1);
  await expect(page.getByRole('tab', { name: 'Home' })).toHaveAttribute('aria-selected', 'true');
});

test('a post whose answer was lost is settled by the next start, and appears once', async ({
  page,
  bridge,
  backend,
  request,
}) => {
  await signIn(page, 'ravi@oblune.test');
  await openForm(page, bridge, 'Post');
  await aboutMira(page, 'Said once');
  await loseAnswers(page);
  await publish(page);
  await expect(page.getByText('Not posted')).toBeVisible();

  await page.unrouteAll();
  const settled = page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('mutation CreateFeedPost(')),
  );
  await page.reload();
  await settled;
  await expect(page.getByText('Not posted')).toBeHidden();
  const newest = await request.post(`${backend.origin}/control/as`, {
    data: { handle: 'ines', query: '{ feedPosts(scope: ALL, skip: 0, take: 2) { text } }' },
  });
  expect((await newest.text()).match(/Said once/g)).toHaveLength(1);
});

test('a post that was deleted after its answer was lost is posted anew by a press', async ({
  page,
  bridge,
  control,
}) => {
  const asRavi = async (query: string) => (await control('as', { handle: 'ravi.wav', query })).data;
  const newest = async () =>
    (await asRavi('{ feedPosts(skip: 0, take: 1) { feedPostId text } }')).feedPosts[0];
  await signIn(page, 'ravi@oblune.test');
  await openForm(page, bridge, 'Post');
  await aboutMira(page, 'After all');
  await loseAnswers(page);
  await publish(page);
  await expect(page.getByText('Not posted')).toBeVisible();
  const { feedPostId, text } = await newest();
  expect(text).toBe('After all');
  await asRavi(
    `mutation { deleteFeedPost(input: { profileId: 1001, feedPostId: ${feedPostId} }) { success } }`,
  );

  await page.unrouteAll();
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect.poll(async () => (await newest()).text).toBe('After all');
  await page.reload();
  await expect(page.getByText('After all')).toHaveCount(1);
});

test('a post and a half-written one outlive their session, for whoever wrote them', async ({
  page,
  bridge,
  control,
}) => {
  await signIn(page, 'ravi@oblune.test');
  await control('next', { operation: 'CreateFeedPost', answer: 'refuse' });
  await openForm(page, bridge, 'Post');
  await aboutMira(page, 'Published in the end');
  await publish(page);
  await expect(page.getByText('Not posted')).toBeVisible();
  await openForm(page, bridge, 'Post');
  await page.getByLabel('Write something...').fill('Half a thought');
  await page.waitForTimeout(500);
  await control('end-sessions');
  await page.getByText('Select Artist').click();
  await expect(page.getByText('Continue With Google')).toBeVisible();

  for (const [email, count] of [
    ['ines@oblune.test', 0],
    ['ravi@oblune.test', 1],
  ] as const) {
    await signIn(page, email);
    await expect(page.getByText('Published in the end')).toHaveCount(count);
    await openForm(page, bridge, 'Post');
    await expect(page.getByLabel('Write something...')).toHaveValue(count ? 'Half a thought' : '');
  }
});

test('a video whose upload fails is sent again, and appears once', async ({ page, bridge, control }) => {
  test.slow();
  await signIn(page, 'ravi@oblune.test');
  await openForm(page, bridge, 'Post');
  await aboutMira(page, 'Moving pictures');
  await attach(page, bridge, 'Video', VIDEO);
  await expect(page.getByRole('button', { name: 'Remove video' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Post', exact: true })).toBeEnabled({ timeout: 60_000 });
  await control('next', { operation: '/files/uploads', answer: 'fail' });
  await publish(page);

  const newPost = page.getByRole('button', { name: 'New post' });
  await expect(page.getByText('Upload failed')).toBeVisible();
  await newPost.click({ trial: true });
  await control('next', { operation: '/files/uploads', answer: 'delay', milliseconds: 2500 });
  await control('next', { operation: 'CreateFeedPost', answer: 'refuse' });
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText('Upload failed')).toBeHidden();
  await bridge('navigate', 'AddMusicFeedPostReply', { type: 'replyToPost', feedPostId: 183 });
  await page.getByLabel(/^Reply to/).fill('Written meanwhile');
  await expect(page.getByText('Upload failed')).toBeVisible();
  await expect(page.getByLabel(/^Reply to/)).toHaveValue('Written meanwhile');
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByText('Moving pictures')).toHaveCount(0);
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText('Moving pictures')).toHaveCount(1);
});

test('who searches a song after scrolling goes on typing, and the best match comes first', async ({
  page,
  bridge,
  control,
}) => {
  await signIn(page, 'ravi@oblune.test');
  await openForm(page, bridge, 'Review');
  await page.getByRole('button', { name: 'Add Track' }).click();
  const songs = page.getByRole('link', { name: /, / });
  const scrollAway = async () => {
    await songs.nth(5).hover();
    await page.mouse.wheel(0, 500);
    await expect(songs.first()).not.toBeInViewport();
  };
  await scrollAway();
  const search = page.getByPlaceholder('Select a song');
  await search.click();
  await page.keyboard.type('a');
  await expect(songs.first()).toBeInViewport();
  await control('next', { operation: 'Cached_SearchMusicFeedSongs', answer: 'delay', milliseconds: 2000 });
  await page.keyboard.type('r');
  await expect(search).toHaveValue('ar');
  await page.waitForRequest((request) => Boolean(request.postData()?.includes('"ar"')));
  await scrollAway();
  await expect(songs.first()).toBeInViewport();
});

test('a review needs its song and its stars, and a reply waits for the backend', async ({
  page,
  bridge,
  control,
}) => {
  await signIn(page, 'ravi@oblune.test');
  await openForm(page, bridge, 'Review');
  await page.getByLabel('Write something...').fill('Better than the bus');
  await page.getByRole('button', { name: 'Add Track' }).click();
  await page.getByRole('link', { name: /^Palms/ }).click();
  await publish(page);
  await expect(page.getByText('Tap the stars to rate it first')).toBeVisible();
  await page.getByRole('slider', { name: 'Rating' }).click({ position: { x: 116, y: 12 } });
  await page.getByRole('slider', { name: 'Rating' }).click({ position: { x: 116, y: 12 } });
  await publish(page);
  await expect(page.getByRole('img', { name: '3.5 of 5 stars' }).first()).toBeVisible();

  await control('next', { operation: 'CreateFeedPostReply', answer: 'fail' });
  await bridge('navigate', 'AddMusicFeedPostReply', { type: 'replyToPost', feedPostId: 183 });
  const answer = page.getByLabel(/^Reply to/);
  await answer.fill('Me too');
  await publish(page);
  const failure = page.getByText('Something went wrong, please try again');
  await expect(failure).toBeVisible();
  await expect(answer).toHaveValue('Me too');

  await expect(failure).toBeHidden();
  await page.route('**/api/graphql', async (route) => {
    if (!route.request().postData()?.includes('mutation CreateFeedPostReply')) return route.fallback();
    await expect(answer).toBeHidden();
    await route.abort();
  });
  await publish(page);
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(failure).toBeVisible();
  await page.unrouteAll();
  await bridge('navigate', 'AddMusicFeedPostReply', { type: 'replyToPost', feedPostId: 183 });
  await expect(answer).toHaveValue('Me too');
  await publish(page);
  await expect(answer).toBeHidden();
});

test('nobody loses what they write to a push, nor a new post to a slip', async ({
  page,
  bridge,
  control,
}) => {
  await signIn(page, 'ravi@oblune.test');
  await allowNotifications(page, bridge);
  await expect(page.getByRole('tablist').first()).toBeVisible();
  await bridge('navigate', 'AddMusicFeedPostReply', { type: 'replyToPost', feedPostId: 183 });
  const answer = page.getByLabel(/^Reply to/);
  await answer.fill('Almost done');
  const openPush = async () => {
    const data = { feedPostId: 196, feedPostReplyId: 5003 };
    const about = { type: 'FEED_POST_REPLY', screen: 'Feed_Post_Reply', data };
    await control('notify', { to: 'ravi.wav', by: 'ines', text: '{name} answered', ...about });
    await page.getByRole('alert').getByText('=ines answered').click();
  };
  await openPush();
  await page.getByRole('button', { name: 'Keep writing' }).click();
  await expect(answer).toHaveValue('Almost done');
  await openPush();
  await page.getByRole('button', { name: 'Discard' }).click();
  await expect(page.getByText('I can see your plays, Ravi.')).toBeVisible();

  await bridge('navigate', 'QuickChatMessage', { profileId: 1009 });
  const greeting = page.getByRole('textbox').last();
  await greeting.fill('One line');
  await openPush();
  await page.getByRole('button', { name: 'Keep writing' }).click();
  await expect(greeting).toHaveValue('One line');
  await page
    .getByRole('button', { name: 'Close', exact: true })
    .last()
    .click({ position: { x: 5, y: 400 } });

  await openForm(page, bridge, 'Post');
  await page.getByLabel('Write something...').fill('Nine thousand letters');
  await page.getByText('Back', { exact: true }).last().click();
  await page.getByRole('button', { name: 'Keep writing' }).click();
  await expect(page.getByLabel('Write something...')).toHaveValue('Nine thousand letters');
});

test.describe('where the backend doesn’t know a post that comes again', () => {
  const unclear = 'It may have been posted';

  /** Presses, and answers the question that follows. */
  const answerAfter = async (page: Page, press: string, answer: string) => {
    await page.getByRole('button', { name: press, exact: true }).click();
    await expect(page.getByText('Try again?')).toHaveCount(1);
    await page.getByRole('button', { name: answer, exact: true }).last().click();
    await expect(page.getByText('Try again?')).toBeHidden();
  };

  test('one that may have arrived is only posted again by whoever says so', async ({
    page,
    bridge,
    control,
  }) => {
    const count = async () => {
      const query = '{ feedPosts(scope: ALL, skip: 0, take: 9) { text } }';
      const { data } = await control('as', { handle: 'ines', query });
      return data.feedPosts.filter(({ text }: { text: string }) => text === 'Said once').length;
    };
    await page.addInitScript(() => Object.assign(globalThis, { walkSettings: { repeatsChanges: false } }));
    await control('request-keys', { areIgnored: true });
    await signIn(page, 'ravi@oblune.test');
    await openForm(page, bridge, 'Post');
    await aboutMira(page, 'Said once');
    await control('next', { operation: 'CreateFeedPost', answer: 'delay', milliseconds: 1000 });
    const sent = page.waitForRequest((request) =>
      Boolean(request.postData()?.includes('mutation CreateFeedPost(')),
    );
    await publish(page);
    await sent;
    await page.reload();
    await answerAfter(page, 'Retry', 'Cancel');
    await expect(page.getByText(unclear)).toBeVisible();

    await page.getByRole('button', { name: 'Close' }).last().click();
    await openForm(page, bridge, 'Post');
    await answerAfter(page, 'Post', 'Cancel');
    await expect(page.getByLabel('Write something...')).toHaveValue('Said once');
    expect(await count()).toBe(1);
    await control('next', { operation: 'CreateFeedPost', answer: 'lose' });
    await answerAfter(page, 'Post', 'Try again');
    await expect(page.getByText(unclear)).toBeVisible();
    expect(await count()).toBe(2);
    await answerAfter(page, 'Retry', 'Try again');
    await expect(page.getByText(unclear)).toBeHidden();
    await expect.poll(count).toBe(3);
  });
});
