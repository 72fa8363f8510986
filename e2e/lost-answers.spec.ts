/*
 * Checks that a change is not made twice when its answer was lost. Each case sends a mutation
 * whose answer is held back, reloads the app, asks for the same again and expects the question
 * "Try again?" before anything more is sent. The count of mutations is kept in the test process
 * from the requests the page makes, so it outlives a reload. Two further tests cover an edited
 * text after a lost answer, and the report of a watched ad.
 */
import type { Page } from '@playwright/test';

import { expect, signIn, test, type Bridge } from './support/test';
import { restingPlace } from './support/touch';

/**
 * A string name matches any part of a label, whatever its case: "Post" would also find "Repost".
 * Hence the anchored patterns below. Where several match, the last one in the document is taken.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
/**
 * Used after signing in and after a reload, with a longer timeout since the whole app has to
 * start.
 */
const isReady = (page: Page) => expect(page.getByRole('tablist').first()).toBeVisible({ timeout: 20_000 });

/** By then, the app has been opened again. */
const ARRIVES_AFTER_MS = 20_000;

/**
 * Has to be repeatable from a freshly started app, because the tests run the same one before and
 * after the reload.
 */
type Ask = (page: Page, bridge: Bridge) => Promise<unknown>;

/**
 * Takes the text first and returns the steps, so one test can send two different texts.
 */
const writeBlast =
  (text: string): Ask =>
  async (page, bridge) => {
    await bridge('navigate', 'Blast', { trigger: 'chatScreenMessages' });
    await page.getByRole('textbox', { name: 'Send a message...' }).fill(text);
    await button(page, /SEND BLAST/).click();
  };

async function writeComment(page: Page, bridge: Bridge) {
  await bridge('navigate', 'AddMusicFeedPostReply', { type: 'replyToPost', feedPostId: 183 });
  await page.getByLabel(/^Reply to/).fill('Me too');
  await button(page, /^Post$/).click();
}

/** How each is asked for, and what shows that the app has found out by itself that it was made. */
const CHANGES: [name: string, operation: string, ask: Ask, found?: string | RegExp][] = [
  ['a comment', 'CreateFeedPostReply', writeComment],
  [
    'a quote',
    'RepostFeedPost',
    async (page, bridge) => {
      await bridge('navigate', 'MusicFeedPost', { feedPostId: 183 });
      await button(page, /^Repost, \d+ reposts/).click();
      await button(page, 'Quote').click();
      await page.getByLabel('Write something...').fill('Twice round the block');
      await button(page, /^Post$/).click();
    },
  ],
  [
    'an answer to a status',
    'SendStatusDMRequest',
    async (page, bridge) => {
      await bridge('navigate', 'Profile', { profileId: 1002 });
      await page.getByText('Front row or nothing').last().click();
      await page.getByPlaceholder('Reply to Ines Aguiar').fill('Which row');
      await button(page, /^Send$/).click();
    },
  ],
  [
    'an answer to a story',
    'SendStoryReplyMessage',
    async (page) => {
      await page.getByRole('button', { name: /^Jonas/ }).click();
      // Whatever scrolls to the field while it still comes up turns to the next person, and back to another story.
      await restingPlace(page.getByRole('button', { name: 'Close' }).first());
      // Comes after the wait for Close to stop moving; filling the field earlier would scroll
      // while the story is still opening.
      await page.getByLabel('Send message...').first().fill('Which synth');
      await page.keyboard.press('Enter');
    },
  ],
  [
    'a post shared into a chat',
    'ChatChannelShareFeedPost',
    async (page, bridge) => {
      const deeplinkGenerationData = { feedPostId: 183 };
      const shown = { sourceScreen: 'feed', deeplinkShareData: { shareTitle: 'Theo' } };
      await bridge('navigate', 'Share', { contentVariant: 'feedPost', deeplinkGenerationData, ...shown });
      await page.getByRole('checkbox').first().click();
      await page.getByLabel('Write a message...').fill('Hear hear');
      await button(page, /^Send$/).click();
    },
  ],
  [
    'a chatroom',
    'CreateCommunityChatChannel',
    async (page, bridge) => {
      const params = { artistId: 1031, communityChatChannelVisibility: 'private' };
      await bridge('navigate', 'CreateCommunityChatChannel', params);
      const name = page.getByLabel('Name', { exact: true });
      // inputValue reads the field as it is and doesn't wait for a text, so the form must be
      // showing its artist first.
      await expect(page.getByText('Mira Sol').last()).toBeVisible();
      // What was closed over stands there again.
      if ((await name.inputValue()) === '') {
        // The wait starts before the click and is awaited after it; otherwise the file chooser
        // could open unnoticed.
        const chooser = page.waitForEvent('filechooser');
        await button(page, 'Upload image').click();
        await (await chooser).setFiles('backend/media/video/06-sunrise.jpg');
        await name.fill('Needle Down Club');
        await page.getByLabel('About', { exact: true }).fill('Late records.');
        // The form is not sent while "Upload" still shows.
        await expect(page.getByText('Upload', { exact: true })).toBeHidden();
      }
      await button(page, 'Create Chatroom').click();
    },
  ],
  ['a Blast', 'ActivateProductBlast', writeBlast('Who’s in?')],
  [
    'a first message',
    'SendDirectMessageRequest',
    async (page, bridge) => {
      await bridge('navigate', 'NewMessage', { profileId: 1011, name: 'Mateo' });
      await page.getByPlaceholder('Say something...').fill('Hello from afar');
      await button(page, /^Send$/).click();
    },
    'Mateo Rivas',
  ],
  [
    'a Vuviv',
    'ActivateProfileProductVuviv',
    async (page, bridge) => {
      await bridge('navigate', 'Vuviv');
      await button(page, /^LAUNCH/).click();
    },
    'Keep on adding!',
  ],
  [
    'an album',
    'PurchaseItemRelease',
    async (page, bridge) => {
      await bridge('navigate', 'AlbumItem', { itemId: 3002, itemReleaseId: 53002 });
      await button(page, /^Collect Album/).click();
      await button(page, 'Checkout Now').click();
    },
    /^YOU.RE COLLECTOR/,
  ],
];

// Each test begins signed in, with the backend told to ignore request keys, so protection against
// a second change has to come from the app.
test.describe('where the backend doesn’t know a change that comes again', () => {
  let sent: string[];
  // Reads the variable at each call, so it counts in the array that beforeEach has just put there.
  const count = (operation: string) => sent.filter((one) => one === operation).length;
  // The listener and the init script have to be in place before signIn loads the app.
  test.beforeEach(async ({ page, control }) => {
    sent = [];
    page.on('request', (request) => {
      // A body with "mutation CreateFeedPostReply(" gives that name. Queries and requests without
      // a body give none and are not recorded.
      const [, name] = request.postData()?.match(/\bmutation (\w+)/) ?? [];
      if (name) sent.push(name);
    });
    // An init script runs again on each page load, so the setting is still there after the reload.
    await page.addInitScript(() => Object.assign(globalThis, { walkSettings: { repeatsChanges: false } }));
    await control('request-keys', { areIgnored: true });
    await signIn(page, 'ravi@oblune.test');
    await isReady(page);
  });

  // Registers one test for each entry; the name becomes part of its title.
  for (const [name, operation, ask, found] of CHANGES) {
    test(`${name} is made once when the app is closed before its answer and it is asked for again`, async ({
      page,
      bridge,
      control,
    }) => {
      // Set before asking, as it applies to the next request for this operation.
      await control('next', { operation, answer: 'delay', milliseconds: ARRIVES_AFTER_MS });
      await ask(page, bridge);
      // The reload must wait until the request has gone out, or there would be no change on its
      // way.
      await expect.poll(() => count(operation)).toBe(1);
      // The wait below lasts only for what is left: if reloading and asking again took 12 seconds,
      // 8 remain.
      const madeAt = Date.now() + ARRIVES_AFTER_MS;
      await page.reload();
      await isReady(page);
      await ask(page, bridge);
      await expect(page.getByText('Try again?')).toBeVisible();
      // With a sign to look for, the test waits until the change has been made and then tries
      // again; the app must show the result without sending a second mutation. Without one, it
      // cancels, and neither the question nor an error may remain.
      if (found) {
        await page.waitForTimeout(madeAt - Date.now());
        await button(page, 'Try again').click();
        await expect(page.getByText(found).last()).toBeVisible();
      } else {
        await button(page, 'Cancel').click();
        await expect(page.getByText('Try again?')).toBeHidden();
        await expect(page.getByText(/went wrong|failed/i)).toBeHidden();
      }
      // Holds for both branches: the one mutation is the one sent before the reload.
      expect(count(operation)).toBe(1);
    });
  }

  test('whoever has changed the text of a Blast that may have been paid is asked, too', async ({
    page,
    bridge,
    control,
  }) => {
    // Only the first answer is lost; later Blasts are answered as usual.
    await control('next', { operation: 'ActivateProductBlast', answer: 'lose' });
    await writeBlast('Who’s in')(page, bridge);
    await expect(page.getByText(/went wrong/).last()).toBeVisible();
    // The order matters. Cancel sends nothing, so the question has to come up again on the next
    // attempt, and only "Try again" sends the second mutation. That makes 2 in the end, not 3.
    for (const answer of ['Cancel', 'Try again']) {
      await writeBlast('Who’s in?')(page, bridge);
      await expect(page.getByText('Try again?')).toBeVisible();
      await button(page, answer).click();
    }
    await expect(page.getByText('Blast sent!').last()).toBeVisible({ timeout: 20_000 });
    expect(count('ActivateProductBlast')).toBe(2);
  });

  test('a watched ad is reported until that is answered, also after a restart', async ({
    page,
    bridge,
    control,
  }) => {
    // The first two reports fail, so the app has to go on reporting before it can get an answer.
    await control('next', { operation: 'AdWatched', answer: 'fail', times: 2 });
    await bridge('navigate', 'EarnCredits', { source: 'userMenu' });
    await button(page, /Watch a short ad/).click();
    await expect(page.getByText('REWARD EARNED')).toBeVisible({ timeout: 15_000 });
    await button(page, 'CLOSE').click();
    // One report must have been sent before the reload, so that what follows is the app taking it
    // up again.
    await expect.poll(() => count('AdWatched')).toBe(1);
    await page.reload();
    await isReady(page);
    await bridge('navigate', 'EarnCredits', { source: 'userMenu' });
    // The ad counts as watched only when the reported total shows, without the ad being watched a
    // second time.
    await expect(page.getByText('3/5 watched')).toBeVisible();
  });
});
