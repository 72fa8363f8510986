import type { Page } from '@playwright/test';

import { expectSilence, expectToHear, listen, sounding, type Sound } from './support/sound';
import { expect, test, type Bridge } from './support/test';
import { restingPlace, swipe } from './support/touch';

const [INES, AMARA] = [1002, 1003];
const HARBOUR_LIGHTS = { id: 2001, itemReleaseId: 52001, name: 'Harbour Lights' };
const DIVER = { id: 2011, name: 'Diver' };
const PALMS = { id: 2005, name: 'Palms' };
const IN_TUNE = { id: 2006, name: 'In Tune' };
const ROUND_PIANO = { id: 2009, name: 'Round Piano' };
const LATE_ON_INES_WALL = { id: 2004, name: 'Last Train Home' };
const PALMS_ALBUM = 3001;

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const playToEnd = (page: Page) => page.evaluate(() => (window as any).playToEnd());

const MIDDLE = 200;
const turnPage = (page: Page, to: 'next' | 'previous') => {
  const [right, left] = [
    { x: 330, y: MIDDLE },
    { x: 60, y: MIDDLE },
  ];
  return to === 'next' ? swipe(page, right, left) : swipe(page, left, right);
};

async function openPlayer(page: Page, bridge: Bridge) {
  await bridge('navigate', 'CurrentContextPlayer');
  await expect(button(page, 'Follow').or(button(page, 'Following'))).toBeInViewport();
  // The sheet slides in.
  await page.waitForTimeout(500);
}

const aboveSheet = { x: 120, y: 100 };
const raiseSheet = (page: Page) => swipe(page, { x: 120, y: 720 }, aboveSheet);
const lowerSheet = (page: Page) => swipe(page, { x: 120, y: 90 }, { x: 120, y: 760 });

/** What the player says and what is heard. */
async function expectToPlay(page: Page, track: { id: number; name: string }) {
  await expectToHear(page, track);
  await expect(page.getByText(track.name, { exact: true }).last()).toBeInViewport();
}

test('a wall plays by button, by tap and by itself', async ({ page, bridge }) => {
  await listen(page);
  await bridge('playWalls', [INES]);
  await openPlayer(page, bridge);
  await expect(page.getByRole('heading', { name: '=ines' })).toHaveText("=ines' grid");
  await expectToPlay(page, LATE_ON_INES_WALL);

  await button(page, 'Next').click();
  await expectToPlay(page, PALMS);
  await expect(button(page, 'Pause Palms, Mira Sol')).toBeInViewport();
  await button(page, 'Play In Tune, Mira Sol').first().click();
  await expectToPlay(page, IN_TUNE);
  await playToEnd(page);
  await expectToPlay(page, ROUND_PIANO);
});

test('a swipe plays the next wall or track, or leaves it paused, and the mini player agrees', async ({
  page,
  bridge,
}) => {
  await listen(page);
  await bridge('playWalls', [INES, AMARA], [DIVER.id]);
  await openPlayer(page, bridge);
  await turnPage(page, 'next');
  await expectToPlay(page, HARBOUR_LIGHTS);
  await expect(page.getByRole('heading', { name: '=amara' })).toHaveText("=amara's grid");
  await turnPage(page, 'next');
  await expectToPlay(page, DIVER);
  await turnPage(page, 'previous');
  await expectToPlay(page, HARBOUR_LIGHTS);

  await button(page, 'Pause').click();
  await expectSilence(page);
  await turnPage(page, 'previous');
  await expect(page.getByRole('heading', { name: '=ines' })).toBeVisible();
  await expectSilence(page);
  await button(page, 'Close').click();
  await expect(button(page, 'Last Train Home, Mira Sol')).toBeInViewport();
});

test('the sheet covers no button in a low window, also one that was higher', async ({ page, bridge }) => {
  await listen(page);
  await bridge('playTracks', [DIVER.id], 0);
  await openPlayer(page, bridge);
  for (const [width, height] of [
    [390, 732],
    [412, 660],
    [390, 640],
    [360, 740],
  ] as const) {
    await page.setViewportSize({ width, height });
    // A press would scroll to it while it still slides.
    await restingPlace(button(page, 'Follow'));
    await button(page, 'Pause').click({ trial: true, position: { x: 24, y: 47 }, timeout: 10_000 });
  }
});

test('an open player follows to a longer list', async ({ page, bridge }) => {
  await listen(page);
  await bridge('playTracks', [DIVER.id], 0);
  await openPlayer(page, bridge);
  await bridge('playTracks', [DIVER.id, IN_TUNE.id, PALMS.id], 2);
  await expectToPlay(page, PALMS);
  await turnPage(page, 'previous');
  await expectToPlay(page, IN_TUNE);
});

test('the music stops after its track while the sheet is up, and continues once it is down', async ({
  page,
  bridge,
}) => {
  await listen(page);
  await bridge('playTracks', [DIVER.id, PALMS.id], 0);
  await openPlayer(page, bridge);
  await raiseSheet(page);
  await expect(page.getByText('Listeners')).toBeInViewport();
  await playToEnd(page);
  await expectSilence(page);
  await page.waitForTimeout(500);
  await expectSilence(page);

  await lowerSheet(page);
  await expectToPlay(page, DIVER);
  await playToEnd(page);
  await expectToPlay(page, PALMS);

  const bar = (await page.getByRole('slider', { name: 'Position' }).boundingBox())!;
  const at = (share: number) => ({ x: bar.x + bar.width * share, y: bar.y + 4 });
  await swipe(page, at(0.1), at(0.5));
  await expectToHear(page, PALMS, 70);
  const [{ at: position }] = (await sounding(page)) as [Sound];
  expect(position).toBeLessThan(90);
});

test('the details of a track open in the sheet, and the music plays on', async ({ page, bridge }) => {
  await listen(page);
  await bridge('navigate', 'ItemInitialisedContextPlayer', {
    itemId: HARBOUR_LIGHTS.id,
    itemReleaseId: HARBOUR_LIGHTS.itemReleaseId,
  });
  await expectToPlay(page, HARBOUR_LIGHTS);
  await expect(button(page, 'Following')).toBeInViewport();
  await page.waitForTimeout(500);
  await raiseSheet(page);
  await expect(page.getByText('Listeners')).toBeInViewport();

  let heard = 0;
  const goOn = async () => {
    await expectToHear(page, HARBOUR_LIGHTS, heard);
    heard = (await sounding(page))[0]!.at;
  };
  for (const [list, entry] of [
    ['Reviews', 'nice but I was promised a ferry'],
    ['Featured In', '=arjun'],
    ['Credits', 'Low Tides'],
    ['Collectors', '=leila'],
  ] as const) {
    await button(page, `Show all: ${list}`).click();
    await expect(page.getByText(entry).last()).toBeInViewport();
    await goOn();
    if (list !== 'Collectors') await bridge('pressBack');
  }

  await page.getByText('=leila').last().click();
  await expect(page.getByRole('heading', { name: '=leila' })).toBeInViewport();
  await goOn();
});

test('an album opens on its own page, and a missing item leads back', async ({ page, bridge }) => {
  await listen(page);
  await bridge('navigate', 'ItemInitialisedContextPlayer', { itemId: PALMS_ALBUM });
  await expect(
    page
      .getByText('Songs for the last hour of light.')
      .or(page.getByText('In Tune', { exact: true }))
      .first(),
  ).toBeVisible();
  await expectSilence(page);
  await bridge('navigate', 'ItemInitialisedContextPlayer', { itemId: 99_999 });
  await expect(page.getByText('We’re sorry, something went wrong')).toBeVisible();
  await expectSilence(page);
});

test('a feed beneath the player only draws its first rows', async ({ page, bridge, control }) => {
  await listen(page);
  await bridge('playTracks', [DIVER.id], 0);
  await control('next', { operation: 'GetRecommendedFeedPosts', answer: 'delay', milliseconds: 2000 });
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Feed' })).toBeVisible();
  await openPlayer(page, bridge);
  const rows = page.getByRole('button', { name: /^Like, /, includeHidden: true });
  await expect(rows).not.toHaveCount(0);
  await page.waitForTimeout(1000);
  expect(await rows.count()).toBeLessThan(10);
  await button(page, 'Close').click();
  await expect(rows.first()).toBeInViewport();
});
