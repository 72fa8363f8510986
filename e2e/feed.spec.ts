import type { Locator, Page } from '@playwright/test';

import { allowNotifications, expect, signIn, test } from './support/test';
import { restingPlace, swipe } from './support/touch';

const REVIEW = 183;
const POLL = 168;
const OWN = 196;
const SOUNDCHECK = 191;
const KENJIS = 118;
const DELETED = 15;
const SINGLE_STORY = 6;
const LOCKED_STORY = 7;
const DELETION = 'This post was deleted by the post author.';
const ERROR = 'Something went wrong, please try again';

const row = (page: Page, text: string) => page.getByRole('link').filter({ hasText: text }).first();
const like = (place: Locator) => place.getByRole('button', { name: /^Like/ }).first();

async function openPost(
  page: Page,
  bridge: (name: string, ...args: unknown[]) => Promise<unknown>,
  id: number,
) {
  await expect(page.getByRole('tab', { name: 'For You' })).toBeVisible();
  await bridge('navigate', 'MusicFeedPost', { feedPostId: id });
}

test('a like shows in the list and on the post at once, and only it is undone when refused', async ({
  page,
  bridge,
  control,
}) => {
  await signIn(page, 'ravi@oblune.test');
  const review = row(page, 'Plays like a walk home');
  await expect(like(review)).toHaveAccessibleName('Like, 126 likes');
  await like(review).click();
  await expect(like(review)).toHaveAccessibleName('Like, 127 likes');

  await openPost(page, bridge, REVIEW);
  const heading = page.getByRole('heading', { name: 'Replies' });
  await expect(heading).toBeVisible();
  const onPost = page.getByRole('button', { name: 'Like, 127 likes' }).last();
  await expect(onPost).toHaveAttribute('aria-pressed', 'true');

  await control('next', { operation: 'UnlikeFeedPost', answer: 'refuse', milliseconds: 1500 });
  await onPost.click();
  await expect(page.getByRole('button', { name: 'Like, 126 likes' }).last()).toBeVisible();
  await expect(page.getByRole('button', { name: 'Like, 127 likes' }).last()).toBeVisible();
});

test('whoever returns after hours finds other posts than those they left', async ({ page, bridge }) => {
  await signIn(page, 'ravi@oblune.test');
  await expect(row(page, 'Plays like a walk home')).toBeVisible();
  await expect(row(page, 'A man came into the shop')).toBeHidden();
  await page.clock.install();
  await bridge('setForeground', false);
  await page.clock.fastForward('05:00:00');
  await bridge('setForeground', true);
  await expect(row(page, 'A man came into the shop')).toBeVisible();
});

test('whoever returns after a moment, or after hours without a connection, stays where they were', async ({
  page,
  bridge,
}) => {
  await signIn(page, 'ravi@oblune.test');
  await expect(row(page, 'Front row. Still')).toBeInViewport();
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 2000);
  const read = row(page, 'sound on. SOUND ON.');
  await expect(read).toBeInViewport();
  await page.clock.install();
  await page.clock.fastForward('05:00:00');
  await bridge('setForeground', false);
  await bridge('setForeground', true);
  await page.waitForTimeout(1500);
  await expect(read).toBeInViewport();

  await page.context().setOffline(true);
  await bridge('setForeground', false);
  await page.clock.fastForward('05:00:00');
  await bridge('setForeground', true);
  await page.waitForTimeout(2500);
  await expect(read).toBeInViewport();

  // The network comes back to somebody who is reading again.
  await bridge('setForeground', false);
  await page.clock.fastForward('05:00:00');
  await bridge('setForeground', true);
  await page.mouse.wheel(0, 50);
  await page.waitForTimeout(500);
  await page.context().setOffline(false);
  await page.waitForTimeout(2500);
  await expect(read).toBeInViewport();
});

test('whoever reads a post in “Friends” finds “For You” where they left it', async ({ page, bridge }) => {
  await signIn(page, 'ravi@oblune.test');
  await expect(row(page, 'Front row. Still')).toBeInViewport();
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 2000);
  const read = row(page, 'sound on. SOUND ON.');
  await expect(read).toBeInViewport();
  await page.getByRole('tab', { name: 'Friends' }).click();
  await expect(row(page, 'Night two.')).toBeInViewport();
  await openPost(page, bridge, POLL);
  // Once the new screen has slid in, the browser lays out nothing beneath it.
  await page.waitForTimeout(1500);
  await bridge('pressBack');
  await page.waitForTimeout(500);
  await page.getByRole('tab', { name: 'For You' }).click();
  await page.waitForTimeout(1000);
  await expect(row(page, 'Front row. Still')).not.toBeInViewport({ timeout: 1 });
});

test('keys reach only what is in sight, and the space bar presses tabs and answers', async ({
  page,
  bridge,
}) => {
  await signIn(page, 'ravi@oblune.test');
  const tab = (name: string) => page.getByRole('tab', { name });
  await expect(row(page, 'Front row. Still')).toBeInViewport();
  await tab('Friends').press('Space');
  await expect(tab('Friends')).toHaveAttribute('aria-selected', 'true');
  await expect(row(page, 'Night two.')).toBeInViewport({ ratio: 1 });
  await page.keyboard.press('Tab');
  await expect(page.locator(':focus')).toBeInViewport();

  await openPost(page, bridge, POLL);
  const answer = page.getByRole('radio').last();
  await answer.press('Space');
  await expect(answer).toBeChecked();
});

test('a poll counts its time down only while the app is in front', async ({ page, bridge }) => {
  await signIn(page, 'ravi@oblune.test');
  await openPost(page, bridge, POLL);
  await expect(page.getByRole('heading', { name: 'Replies' })).toBeVisible();
  const time = page.getByText(/^Ends in/).last();
  await bridge('setForeground', false);
  const before = await time.innerText();
  await page.waitForTimeout(2100);
  await expect(time).toHaveText(before);
  await bridge('setForeground', true);
  await expect(time).not.toHaveText(before);
});

test('a vote shows the result, and a refused one leaves the poll open', async ({ page, bridge, control }) => {
  await signIn(page, 'ravi@oblune.test');
  await openPost(page, bridge, POLL);
  const option = page.getByRole('radio', { name: /^Lanes/ });
  await control('next', { operation: 'VoteFeedPostPoll', answer: 'fail', milliseconds: 1500 });
  await option.click();
  await expect(page.getByText('30 votes ·')).toBeVisible();
  await expect(page.getByText('30 votes ·')).toBeHidden();
  await expect(option).toBeEnabled();

  await option.click();
  await expect(page.getByText('30 votes ·')).toBeVisible();
  await expect(page.getByLabel('Lanes, Maren Poolside, 23%')).toBeVisible();
});

test('a repost is confirmed once it has happened, and never when it was refused', async ({
  page,
  bridge,
  control,
}) => {
  await signIn(page, 'ravi@oblune.test');
  await openPost(page, bridge, REVIEW);
  await control('next', { operation: 'RepostFeedPost', answer: 'fail' });
  await page.getByRole('button', { name: 'Repost, 9 reposts' }).last().click();
  await page.getByRole('button', { name: 'Repost only' }).click();
  await expect(page.getByText(ERROR)).toBeVisible();
  await expect(page.getByText('Reposted')).toBeHidden();

  await page.getByRole('button', { name: 'Repost, 9 reposts' }).last().click();
  await page.getByRole('button', { name: 'Repost only' }).click();
  await expect(page.getByText('Reposted')).toBeVisible();
  await page.getByRole('button', { name: 'Repost, 10 reposts' }).last().click();
  await expect(page.getByRole('button', { name: 'Remove repost' })).toBeVisible();
});

test('one video plays at a time, and its sound stays on with the next', async ({ page }) => {
  await signIn(page, 'ravi@oblune.test');
  const playing = page.locator('video');
  const source = () => playing.evaluate((video: HTMLVideoElement) => video.currentSrc || video.src);
  const bring = async (text: string) => {
    await expect(async () => {
      await page.mouse.move(195, 500);
      await page.mouse.wheel(0, 260);
      const box = await row(page, text).boundingBox({ timeout: 500 });
      expect(box!.y).toBeLessThan(420);
    }).toPass({ timeout: 30_000 });
  };

  await bring('Last Saturday at the Bedroom');
  await expect(playing).toHaveCount(1);
  const first = await source();
  await page.getByTestId('feed-item-video-mute').first().click();
  await expect.poll(() => playing.evaluate((video: HTMLVideoElement) => video.muted)).toBe(false);

  await bring('I was going to sleep');
  await expect.poll(source).not.toBe(first);
  await expect(playing).toHaveCount(1);
  expect(await playing.evaluate((video: HTMLVideoElement) => video.muted)).toBe(false);
});

test('a photo opened in the feed can be enlarged, and its post stays closed', async ({ page }) => {
  await signIn(page, 'ravi@oblune.test');
  await row(page, 'Front row.').getByRole('button', { name: 'Photo 1 of 2' }).click();
  const viewer = page.getByRole('dialog', { name: 'Photos' });
  const photo = viewer.getByRole('img', { name: 'Photo 1 of 2' });
  await expect(photo).toBeInViewport({ ratio: 1 });

  await photo.dblclick();
  await expect.poll(async () => (await photo.boundingBox())!.width).toBeGreaterThan(900);

  // Whoever goes on from there by the grid can turn the pages again.
  await viewer.getByRole('button', { name: 'All photos' }).click();
  await viewer.getByRole('button', { name: 'Go to photo 2' }).click();
  await expect(viewer.getByRole('dialog', { name: 'Photos' })).toBeHidden();
  await restingPlace(viewer.getByRole('img', { name: 'Photo 2 of 2' }));
  await swipe(page, { x: 60, y: 400 }, { x: 360, y: 400 });
  await expect(photo).toBeInViewport({ ratio: 1 });
  await viewer.getByRole('button', { name: 'Close' }).click();
  await expect(viewer).toBeHidden();
  await expect(page.getByRole('heading', { name: 'Replies' })).toBeHidden();
});

test('two fingers enlarge a photo and keep it under them, also after a mere tap', async ({ page }) => {
  await signIn(page, 'ravi@oblune.test');
  await row(page, 'Front row.').getByRole('button', { name: 'Photo 1 of 2' }).click();
  const viewer = page.getByRole('dialog', { name: 'Photos' });
  const photo = viewer.getByRole('img', { name: 'Photo 1 of 2' });
  await restingPlace(photo);
  const currentWidth = async () => (await photo.boundingBox())!.width;
  const client = await page.context().newCDPSession(page);
  const touch = async (type: 'touchStart' | 'touchMove' | 'touchEnd', ...places: number[]) => {
    const touchPoints = places.map((x, id) => ({ id, x, y: 400 }));
    await client.send('Input.dispatchTouchEvent', { type, touchPoints });
    // Otherwise the browser merges the moves into one.
    await page.evaluate(() => new Promise(requestAnimationFrame));
  };

  const underFinger = async () => {
    const { x, width } = (await photo.boundingBox())!;
    return (60 - x) / width;
  };
  const enlarge = async () => {
    await touch('touchStart', 60, 120);
    for (let other = 130; other <= 170; other += 10) await touch('touchMove', 60, other);
    // It stays where it is under a finger that rests.
    const point = await underFinger();
    for (let other = 180; other <= 210; other += 10) await touch('touchMove', 60, other);
    expect(await underFinger()).toBeCloseTo(point, 2);
    await touch('touchEnd');
  };

  await touch('touchStart', 60, 120);
  await touch('touchEnd');
  await enlarge();
  await enlarge();
  expect(await currentWidth()).toBeGreaterThan(800);

  // Shrunk almost to its size, it goes back to it, also when one finger stays a little longer.
  await touch('touchStart', 60, 330);
  for (let other = 320; (await currentWidth()) > 440; other -= 5) await touch('touchMove', 60, other);
  await touch('touchEnd', 60);
  for (const x of [65, 70]) await touch('touchMove', x);
  await touch('touchEnd');
  await expect.poll(currentWidth).toBe(390);
  await swipe(page, { x: 330, y: 400 }, { x: 60, y: 400 });
  await expect(viewer.getByRole('img', { name: 'Photo 2 of 2' })).toBeInViewport({ ratio: 1 });
});

test('scrolling on asks again for posts that failed to load', async ({ page, control }) => {
  await signIn(page, 'ravi@oblune.test');
  await expect(row(page, 'Front row.')).toBeVisible();
  for (const operation of Array(2).fill('GetRecommendedFeedPosts')) {
    await control('next', { operation, answer: 'fail' });
  }
  await page.mouse.move(195, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    // After the fifteenth post, which is on the second page.
    await expect(page.getByText('Suggested for you')).toBeVisible({ timeout: 500 });
  }).toPass();
});

test('a notification leads to the one reply that it is about, and from there to all', async ({
  page,
  bridge,
  control,
}) => {
  await signIn(page, 'ravi@oblune.test');
  await allowNotifications(page, bridge);
  await expect(page.getByRole('tab', { name: 'For You' })).toBeVisible();
  await control('notify', {
    to: 'ravi.wav',
    by: 'ines',
    text: '{name} answered in your thread',
    type: 'FEED_POST_REPLY',
    screen: 'Feed_Post_Reply',
    data: { feedPostId: 196, feedPostReplyId: 5003, highlightedReplyId: 5005 },
  });
  await page.getByRole('alert').getByText('=ines answered in your thread').click();
  await expect(page.getByText('Profile, Recently Played, three dots')).toBeInViewport();
  await expect(page.getByText('Asking for a bass player')).toBeHidden();
  await expect(page.getByText('Not telling you of what.').last()).not.toBeInViewport();
  await page.getByRole('button', { name: 'Show all replies' }).click();
  await expect(page.getByText('Asking for a bass player')).toBeVisible();
  await expect(page.locator('button button')).toHaveCount(0);
});

test('a deleted reply is no longer counted in any list', async ({ page, bridge, control }) => {
  await signIn(page, 'ravi@oblune.test');
  const replies = row(page, 'Plays like a walk home').getByRole('button', { name: /^Reply/ });
  await expect(replies).toHaveAccessibleName('Reply, 11 replies');
  await openPost(page, bridge, REVIEW);
  const options = page.getByRole('button', { name: 'Reply options' }).last();
  await options.click();
  await control('next', { operation: 'DeleteFeedPostReply', answer: 'delay', milliseconds: 1500 });
  // On a slow line, the thread is read again much later.
  await control('next', { operation: 'GetMusicFeedPostReplies', answer: 'delay', milliseconds: 8000 });
  await page.getByRole('button', { name: 'Delete reply' }).click();
  await expect(options.getByRole('progressbar')).toBeVisible();
  await expect(page.getByText('This reply was deleted by the reply author.')).toBeVisible({ timeout: 5000 });
  await page.getByRole('button', { name: 'Back', exact: true }).last().click();
  await expect(replies).toHaveAccessibleName('Reply, 10 replies');
});

test('what was deleted is gone before anything is read again', async ({ page, bridge, control }) => {
  await signIn(page, 'ravi@oblune.test');
  const late = { answer: 'delay', milliseconds: 8000 };
  await openPost(page, bridge, SOUNDCHECK);
  await page.getByRole('button', { name: 'Reply options' }).last().click();
  await control('next', { operation: 'GetMusicFeedPostReplies', ...late });
  await page.getByRole('button', { name: 'Delete reply' }).click();
  await expect(page.getByText('That’s quite good')).toBeHidden({ timeout: 5000 });
  // Nobody has answered it.
  await expect(page.getByText('This reply was deleted by the reply author.')).toBeHidden({ timeout: 1000 });

  await bridge('pressBack');
  await openPost(page, bridge, OWN);
  await page.getByRole('button', { name: 'Post options' }).last().click();
  await control('next', { operation: 'GetMusicFeedPost', ...late });
  await page.getByRole('button', { name: 'Delete post' }).click();
  await expect(page.getByText(DELETION)).toBeVisible({ timeout: 5000 });

  await bridge('pressBack');
  await bridge('navigate', 'ProfileMusicFeedPosts', { profileId: 1001 });
  const passedOn = row(page, 'The one on the left knows I took it');
  await passedOn.getByRole('button', { name: /^Repost/ }).click();
  await control('next', { operation: 'GetPublicProfileFeedPosts', ...late });
  await page.getByRole('button', { name: 'Remove repost' }).click();
  await expect(passedOn).toBeHidden({ timeout: 5000 });
});

test('a post that is deleted is gone from the quote that led to it', async ({ page, bridge, control }) => {
  await control('as', {
    handle: 'ines',
    query: 'mutation ($input: RepostFeedPostInput!) { repostFeedPost(input: $input) { success } }',
    variables: { input: { feedPostId: OWN, profileId: 1002, text: 'Is it mine?' } },
  });
  await signIn(page, 'ravi@oblune.test');
  await expect(page.getByRole('tab', { name: 'For You' })).toBeVisible();
  await bridge('navigate', 'ProfileMusicFeedPosts', { profileId: 1002 });
  await page.getByText('Is it mine?').click();
  await expect(page.getByRole('heading', { name: 'Post', exact: true })).toBeVisible();
  const quoted = page.getByText('Not telling you of what.');
  await quoted.last().click();
  await page.getByRole('button', { name: 'Post options' }).last().click();
  await page.getByRole('button', { name: 'Delete post' }).click();
  await expect(page.getByText(DELETION).last()).toBeVisible();
  await bridge('pressBack');
  await expect(quoted).toHaveCount(0);
});

test('a post shows that it was deleted, however long its answer and the line are lost', async ({
  page,
  bridge,
  control,
}) => {
  await signIn(page, 'ravi@oblune.test');
  await openPost(page, bridge, OWN);
  await page.getByRole('button', { name: 'Post options' }).last().click();
  await control('next', { operation: 'DeleteFeedPost', answer: 'lose' });
  await control('next', { operation: 'DeleteFeedPost', answer: 'cut', times: 99 });
  await control('next', { operation: 'GetMusicFeedPost', answer: 'cut', times: 3 });
  await page.getByRole('button', { name: 'Delete post' }).click();
  await expect(page.getByText(DELETION)).toBeVisible();
});

test('a deleted quote no longer counts as a repost', async ({ page, bridge, control }) => {
  await signIn(page, 'ravi@oblune.test');
  const reposts = row(page, 'Plays like a walk home').getByRole('button', { name: /^Repost/ });
  await reposts.click();
  await page.getByRole('button', { name: 'Quote' }).click();
  await page.getByLabel('Write something...').fill('Twice round the block');
  await page.getByRole('button', { name: 'Post', exact: true }).click();
  await expect(reposts).toHaveAccessibleName('Repost, 10 reposts');

  await bridge('navigate', 'ProfileMusicFeedPosts', { profileId: 1001 });
  const options = row(page, 'Twice round the block').getByRole('button', { name: 'Post options' });
  await options.click();
  await control('next', { operation: 'DeleteFeedPost', answer: 'delay', milliseconds: 1500 });
  await page.getByRole('button', { name: 'Delete post' }).click();
  // Another press opens neither the options nor the post.
  await options.getByRole('progressbar').click();
  await expect(page.getByText('Twice round the block')).toBeHidden();
  await page.getByRole('button', { name: 'Back', exact: true }).last().click();
  await expect(reposts).toHaveAccessibleName('Repost, 9 reposts');
});

test('whoever likes a post that has just been deleted reads so, and it leaves the list', async ({
  page,
  control,
}) => {
  await signIn(page, 'ravi@oblune.test');
  const photos = row(page, 'Front row.');
  await expect(photos).toBeVisible();
  await control('as', {
    handle: 'lou',
    query: 'mutation { deleteFeedPost(input: { feedPostId: 180, profileId: 1004 }) { success } }',
  });
  await like(photos).click();
  await expect(page.getByText(DELETION)).toBeVisible();
  await expect(photos).toBeHidden();
});

test('whoever has accepted a request is a friend beside what they write and like, until they leave', async ({
  page,
  bridge,
  control,
}) => {
  await signIn(page, 'ravi@oblune.test');
  const open = () => openPost(page, bridge, KENJIS);
  const goBack = () => page.getByRole('button', { name: 'Back', exact: true }).last().click();
  const requestSent = page.getByRole('button', { name: 'Request sent', exact: true });
  await open();
  await page.getByRole('button', { name: 'Add Friend', exact: true }).last().click();
  await expect(requestSent).toBeVisible();
  const asKenji = (mutation: string) => {
    const query = `mutation { ${mutation}(input: { profileId: 1023, friendProfileId: 1001 }) { __typename } }`;
    return control('as', { handle: 'kenji', query });
  };
  await asKenji('addFriend');

  await goBack();
  await expect(requestSent).toBeHidden();
  await open();
  await expect(page.getByText('Two fish.').last()).toBeVisible();
  await expect(requestSent).toBeHidden();
  await bridge('navigate', 'MusicFeedPostLikes', { feedPostId: REVIEW, likesCount: 126 });
  await expect(page.getByRole('button', { name: 'Friends Kenji Mori' })).toBeVisible();

  await asKenji('removeFriend');
  await goBack();
  await expect(page.getByText('Two fish.').last()).toBeVisible();
  await goBack();
  await open();
  await expect(page.getByRole('button', { name: 'Add Friend', exact: true }).last()).toBeVisible();
});

test('people keep talking below a deleted post', async ({ page, bridge }) => {
  await signIn(page, 'ravi@oblune.test');
  await openPost(page, bridge, DELETED);
  await expect(page.getByText(DELETION)).toBeVisible();
  await page.getByRole('button', { name: 'Reply to post' }).click();
  await page.getByLabel(/^Reply to/).fill('What did it say');
  await page.getByRole('button', { name: 'Post', exact: true }).click();
  await expect(page.getByLabel(/^Reply to/)).toBeHidden();
  await expect(page.getByText('What did it say')).toBeVisible();
});

test('a finger moves the stories, and leaves the page where it is', async ({ page }) => {
  await signIn(page, 'ravi@oblune.test');
  const first = page.getByText('Jonas Lind').first();
  const { y } = (await first.boundingBox())!;
  const forYou = page.getByRole('tab', { name: 'For You' });
  for (let times = 0; times < 3; times++) {
    await swipe(page, { x: 350, y: y + 60 }, { x: 40, y: y + 60 });
    await page.waitForTimeout(500);
    await expect(forYou).toHaveAttribute('aria-selected', 'true');
  }
  await expect(first).not.toBeInViewport();
});

test('stories move on with a tap, pause under a finger, and can be answered', async ({ page, control }) => {
  await signIn(page, 'ravi@oblune.test');
  // The feed itself shows it 256 wide.
  const covers = new Set<string>();
  page.on('request', (request) => {
    if (/05-low-tides.*w=(?!256)/.test(request.url())) covers.add(request.url());
  });
  await page.getByRole('button', { name: /^Jonas/ }).click();
  const title = (text: string) => page.getByText(text, { exact: true }).last();
  await expect(title('Whale Song for Beginners')).toBeVisible();
  // Waits until the screen has come up: a tap on its way would hit the name at its top.
  await restingPlace(page.getByRole('button', { name: 'Close' }).first());
  await page.mouse.click(330, 420);
  await expect(title('Soft Machinery')).toBeVisible();
  expect(covers.size, 'sizes in which the next cover was loaded').toBe(1);

  await page.mouse.move(330, 420);
  await page.mouse.down();
  await page.waitForTimeout(5500);
  await expect(title('Soft Machinery')).toBeVisible();
  await page.mouse.up();

  const field = page.getByLabel('Send message...').first();
  await field.fill('Which synth is that');
  await control('next', { operation: 'SendStoryReplyMessage', answer: 'fail' });
  await page.getByRole('button', { name: 'Send', exact: true }).first().click();
  const failure = page.getByText('Something went wrong, please try again');
  await expect(failure).toBeVisible();
  await expect(field).toBeFocused();
  // A notice that follows at once goes with the one before it.
  await expect(failure).toBeHidden();

  await control('next', { operation: 'SendStoryReplyMessage', answer: 'delay', milliseconds: 700 });
  await page.keyboard.press('Enter');
  await page.keyboard.type('And which filter');
  await expect(page.getByText('Message Sent')).toBeVisible();
  await expect(page.getByText('Message Sent')).toBeHidden();
  await expect(field).toHaveValue('And which filter');
  await expect(field).toBeFocused();

  await control('next', { operation: 'SendStoryReplyMessage', answer: 'delay', milliseconds: 700 });
  const reaction = page.getByRole('button', { name: '🔥' }).first();
  await reaction.click();
  await expect(reaction).toHaveAttribute('aria-busy', 'true');
  await expect(page.getByText('Message Sent')).toBeVisible();
  await expect(page.getByText('Message Sent')).toBeHidden();

  // Another story needn't wait for it.
  await control('next', { operation: 'SendStoryReplyMessage', answer: 'delay', milliseconds: 3000 });
  await reaction.click();
  await page.mouse.click(60, 420);
  await expect(title('Whale Song for Beginners')).toBeVisible();
  await expect(reaction).not.toHaveAttribute('aria-busy', 'true', { timeout: 1000 });

  // By its cover, which the browser must not drag away instead.
  await page.mouse.move(195, 340);
  await page.mouse.down();
  await page.mouse.move(195, 640, { steps: 10 });
  await page.mouse.up();
  await expect(page.getByRole('button', { name: 'Close' })).toHaveCount(0);
  await expect(page.getByRole('tab', { name: 'For You' })).toBeVisible();
});

test('a mouse moves a strip as a finger does, and presses nothing that it has dragged', async ({
  page,
  bridge,
}) => {
  await signIn(page, 'ravi@oblune.test');
  const drag = async (what: Locator, ...way: [number, number][]) => {
    const { x, y } = await restingPlace(what);
    await page.mouse.move(x + 60, y + 20);
    await page.mouse.down();
    for (const [byX, byY] of way) await page.mouse.move(x + 60 + byX, y + 20 + byY, { steps: 10 });
    await page.mouse.up();
  };
  const strip = page.getByRole('button', { name: /^(Jonas|Sofia)/ });
  await drag(strip.last(), [-230, 0]);
  await expect(strip.first()).not.toBeInViewport();
  await expect(page.getByRole('button', { name: 'Close' })).toHaveCount(0);

  await bridge('navigate', 'Profile', { profileId: 1031 });
  const supporter = page.getByRole('button', { name: /^1 =ines/ });
  await supporter.scrollIntoViewIfNeeded();
  await drag(supporter, [200, 0]);
  await drag(supporter, [20, 0], [-200, 0]);
  await expect(supporter).not.toBeInViewport();
  await expect(page.getByRole('tab', { name: 'Highlights' })).toHaveAttribute('aria-selected', 'true');

  await bridge('navigate', 'EditProfile');
  await page.getByRole('button', { name: /^Birthday/ }).click();
  const year = page.getByRole('radio', { name: '2002', exact: true });
  await year.hover({ scroll: 'none' });
  const { x, y } = await restingPlace(year);
  await page.mouse.down();
  for (const byY of [60, 160]) {
    await page.mouse.move(x + 30, y + 20 + byY, { steps: 10 });
    await page.waitForTimeout(300);
  }
  await page.mouse.up();
  await expect(page.getByRole('radio', { name: '1998', exact: true })).toBeChecked();
  await page.getByRole('button', { name: 'Cancel' }).click();

  await bridge('navigate', 'Blast', { trigger: 'chatScreenMessages' });
  await page.getByLabel('Send a message...').fill('Low Tides on Friday?');
  const send = page.getByRole('button', { name: /SEND BLAST/ });
  await drag(send, [0, 30], [0, 0]);
  await restingPlace(send);
  await expect(send).toBeEnabled();
  // As Firefox does for a screen reader.
  const amount = page.getByRole('button', { name: '100', exact: true });
  await amount.dispatchEvent('click', { detail: 1 });
  await expect(amount).toHaveAttribute('aria-pressed', 'true');
});

test('stories open also when nobody can tell whether a music service is connected', async ({
  page,
  control,
}) => {
  await control('next', { operation: 'GetUserDspConnections', answer: 'fail', times: 9 });
  let tries = 0;
  const failed = page.waitForResponse(
    (answer) =>
      Boolean(answer.request().postData()?.includes('query GetUserDspConnections')) && ++tries === 2,
  );
  await signIn(page, 'ravi@oblune.test');
  await failed;
  await page.getByRole('button', { name: /^Jonas/ }).click();
  await expect(page.getByText('Whale Song for Beginners')).toBeVisible();
});

test('a story that is seen while the feed is pulled stays seen', async ({ page, bridge, control }) => {
  await signIn(page, 'ravi@oblune.test');
  await expect(page.getByRole('button', { name: /^Jonas/ })).toBeVisible();
  await control('next', { operation: 'GetStories', answer: 'delay', milliseconds: 2000 });
  const read = page.waitForResponse((answer) =>
    Boolean(answer.request().postData()?.includes('query GetStories')),
  );
  await swipe(page, { x: 200, y: 430 }, { x: 200, y: 800 });
  await bridge('navigate', 'MusicFeedStories', { startIndex: SINGLE_STORY });
  await expect(page.getByText('Idris', { exact: false }).last()).toBeVisible();
  await read;

  // Nor does a pull take the mark away before the backend has been told.
  await control('next', { operation: 'MarkStoriesAsSeen', answer: 'delay', milliseconds: 3000 });
  await page.getByRole('button', { name: 'Close' }).first().click();
  await expect(page.getByRole('button', { name: 'Close' })).toHaveCount(0);
  await restingPlace(page.getByRole('tab', { name: 'For You' }));
  const readAgain = page.waitForResponse((answer) =>
    Boolean(answer.request().postData()?.includes('query GetStories')),
  );
  await swipe(page, { x: 200, y: 430 }, { x: 200, y: 800 });
  await readAgain;
  await page.waitForTimeout(500);
  await expect(page.getByRole('button', { name: /^Idris/ })).toHaveAccessibleName(/Viewed$/, { timeout: 1 });
});

test('a locked story opens as soon as the last friend has joined', async ({ page, bridge, control }) => {
  await signIn(page, 'ravi@oblune.test');
  await expect(page.getByRole('button', { name: /^Jonas/ })).toBeVisible();
  await bridge('navigate', 'MusicFeedStories', { startIndex: LOCKED_STORY });
  const read = page.waitForResponse((answer) =>
    Boolean(answer.request().postData()?.includes('query InviteFriendsPage')),
  );
  await page.getByRole('button', { name: 'Invite Now' }).click();
  await expect(page.getByText('2/3')).toBeVisible();
  await read;
  await control('friend-joins', { handle: 'ravi.wav' });
  await expect(page.getByText('Night Road')).toBeVisible();
  await expect(page.getByText('Invite Now')).toBeHidden();
});

test('the news that an invited friend has joined opens what they were needed for', async ({
  page,
  bridge,
  control,
}) => {
  await signIn(page, 'ravi@oblune.test');
  await allowNotifications(page, bridge);
  await page.getByRole('tab', { name: 'Friends' }).click();
  await expect(page.getByText('2/3')).toBeVisible();
  await control('friend-joins', { handle: 'ravi.wav', who: 'theo.b' });
  await expect(page.getByRole('alert').getByText('=theo.b joined by your invitation')).toBeVisible();
  await expect(page.getByText('2/3')).toBeHidden();
});

test('an invitation that comes late pushes no posts away: it is there the next time', async ({
  page,
  control,
}) => {
  await control('next', { operation: 'InviteFriendsPage', answer: 'delay', milliseconds: 4000 });
  const answered = page.waitForResponse((answer) =>
    Boolean(answer.request().postData()?.includes('query InviteFriendsPage')),
  );
  await signIn(page, 'ravi@oblune.test');
  await page.getByRole('tab', { name: 'Friends' }).click();
  await expect(page.getByText('Night two.').last()).toBeVisible();
  await answered;
  await page.waitForTimeout(300);
  await expect(page.getByText('2/3')).toBeHidden();
  await page.getByRole('tab', { name: 'For You' }).click();
  await page.getByRole('tab', { name: 'Friends' }).click();
  await expect(page.getByText('2/3')).toBeVisible();
});

test('offline, the feed keeps its posts and reports no false success', async ({ page, bridge }) => {
  await signIn(page, 'ravi@oblune.test');
  const review = row(page, 'Plays like a walk home');
  await expect(like(review)).toBeVisible();
  await page.context().setOffline(true);
  await bridge('setOnline', false);
  await like(review).click();
  await expect(like(review)).toHaveAccessibleName('Like, 126 likes');
  await page.getByRole('tab', { name: 'Friends' }).click();
  await expect(page.getByText('No Internet Connection')).toBeVisible();

  await page.context().setOffline(false);
  await bridge('setOnline', true);
  await expect(page.getByText('Night two.').last()).toBeVisible();
});
