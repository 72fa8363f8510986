import type { Page } from '@playwright/test';

import { expectSilence, expectToHear, listen, press, sounding } from './support/sound';
import { expect, signIn, test } from './support/test';

const DIVER = { id: 2011, name: 'Diver' };
const TANGRAM = { id: 2024, name: 'Tangram', seconds: 20 };
const PALMS = { id: 2005, name: 'Palms' };
const TIGER = { id: 2015, name: 'Tiger' };
const SPIN = { id: 2017, name: 'Spin' };
const MISSING = { id: 2023, name: 'Three Rings' };

const expectToSee = (page: Page, { name }: { name: string }) =>
  expect(page.getByRole('button', { name: new RegExp(`^${name}, `) })).toBeVisible();

const stretch = (endCause: string, seconds: number) => ({ endCause, duration: expect.closeTo(seconds, 0) });

async function expectReports(page: Page, { id }: { id: number }, reports: object[]) {
  const ids = { profileId: expect.any(Number), itemId: id, itemReleaseId: expect.any(Number) };
  const streamUrl = expect.stringContaining(`/${id}.mp3`);
  const expected = reports.map((report) => ({
    ...ids,
    ...report,
    ...('endCause' in report && { streamUrl }),
  }));
  const read = async () => {
    const records = await (await page.request.get('/control/records?service=statistics')).json();
    return records.map(({ body }: any) => body);
  };
  await expect.poll(read).toEqual(expected);
}

test('a track of a list plays, pauses, is sought, and gives way to the next one; each stretch is reported', async ({
  page,
  bridge,
}) => {
  await listen(page);
  const ids = [DIVER, PALMS, TANGRAM, TIGER, SPIN].map(({ id }) => id);
  await bridge('playTracks', ids, 2);
  await expectToSee(page, TANGRAM);
  await expectToHear(page, TANGRAM);

  await page.getByRole('button', { name: 'Pause' }).click();
  await expectSilence(page);
  await page.getByRole('button', { name: 'Play', exact: true }).click();
  await expectToHear(page, TANGRAM);

  await expect.poll(async () => (await sounding(page))[0]?.at).toBeGreaterThan(3);
  const at = (await press(page, 'seekto', { seekTime: 2.5 }))!;
  await expectReports(page, TANGRAM, [stretch('SEEKED', at)]);

  // Where browsers get too little time, sounds play more slowly.
  await expect(page.getByRole('button', { name: /^Tiger, / })).toBeVisible({ timeout: 60_000 });
  await expectToHear(page, TIGER);
  const billed = {};
  await expectReports(page, TANGRAM, [
    stretch('SEEKED', at),
    billed,
    stretch('FINISHED', TANGRAM.seconds - 2.5),
  ]);

  await page.reload();
  await expectToSee(page, TIGER);
  // By then the queue is back.
  await page.waitForTimeout(1500);
  expect(await sounding(page)).toEqual([]);
  await page.getByRole('button', { name: 'Play', exact: true }).click();
  await expectToHear(page, TIGER);
});

test('the lock screen moves the queue and what the app shows', async ({ page, bridge }) => {
  await listen(page);
  await bridge('playTracks', [DIVER.id, PALMS.id], 1);
  await expectToHear(page, PALMS);
  await bridge('setForeground', false);
  await press(page, 'seekforward');
  await expectToHear(page, PALMS, 20);

  await press(page, 'previoustrack');
  await expectToSee(page, DIVER);
  await expectToHear(page, DIVER);
  await press(page, 'nexttrack');
  await expectToSee(page, PALMS);
  await press(page, 'pause');
  await expectSilence(page);
});

test('of two quick taps only the second plays, and a missing track blocks nothing', async ({
  page,
  bridge,
}) => {
  await listen(page);
  const ids = [DIVER, MISSING, PALMS, TIGER].map(({ id }) => id);
  await bridge('playTracks', ids, 0, 3);
  await expectToSee(page, TIGER);
  await expectToHear(page, TIGER);

  await bridge('playTracks', ids, 1);
  await expectToSee(page, MISSING);
  await expect(page.getByText('This track can’t be played right now')).toBeVisible();
  await expectSilence(page);
  await expect(page.getByRole('button', { name: 'Play', exact: true })).toBeVisible();
  await press(page, 'seekto', { seekTime: 40 });
  await press(page, 'nexttrack');
  await expectToHear(page, PALMS);
  expect((await sounding(page))[0]!.at).toBeLessThan(40);
});

test('a preview silences the queue, can be replayed, and ends with its screen', async ({
  page,
  bridge,
  baseURL,
}) => {
  await listen(page);
  await bridge('playTracks', [DIVER.id], 0);
  await expectToHear(page, DIVER);

  const playPreview = () => bridge('playPreview', `${baseURL}/files/audio/${TANGRAM.id}-preview.mp3`);
  const expectPreview = () => expectToHear(page, { id: `${TANGRAM.id}-preview` });
  await playPreview();
  await expectPreview();
  await playPreview();
  await expectSilence(page);
  await playPreview();
  await expectPreview();
  await page.evaluate(() => (window as any).playToEnd());
  await expectSilence(page);
  await playPreview();
  await expectPreview();

  await page.getByRole('button', { name: 'Notifications' }).click();
  await expectSilence(page);
  await page.getByRole('button', { name: 'Play', exact: true }).click();
  await expectToHear(page, DIVER);
});

test('a connection lost in the middle of a track only costs time', async ({ page, context, bridge }) => {
  const FIRST_BYTES = 60_000;
  let isOnline = false;
  await page.route('**/files/audio/*', async (route) => {
    const request = route.request();
    const start = Number(/bytes=(\d+)/.exec(request.headers().range ?? '')?.[1] ?? 0);
    if (isOnline) return route.continue();
    if (start >= FIRST_BYTES) return route.abort('internetdisconnected');
    const range = `bytes=${start}-${FIRST_BYTES - 1}`;
    const answer = await page.request.get(request.url(), { headers: { range } });
    await route.fulfill({ response: answer });
  });
  await listen(page);
  await bridge('playTracks', [DIVER.id, PALMS.id], 0);
  await expectToHear(page, DIVER);
  await context.setOffline(true);
  await expectSilence(page);
  const reconnect = async () => {
    isOnline = true;
    await context.setOffline(false);
  };
  await reconnect();
  await expectToHear(page, DIVER, 1);

  await context.setOffline(true);
  await press(page, 'nexttrack');
  await expectToSee(page, PALMS);
  await expectSilence(page);
  await reconnect();
  await expectToHear(page, PALMS);
});

test('music ends with the session, and leaves nothing for the next one', async ({
  page,
  bridge,
  control,
}) => {
  await listen(page);
  await bridge('playTracks', [DIVER.id], 0);
  await expectToHear(page, DIVER);
  await control('end-sessions');
  await bridge('playTracks', [PALMS.id]);
  await expect(page.getByText('Continue With Email')).toBeVisible();
  await expectSilence(page);

  await signIn(page, 'ines@oblune.test');
  await expect(page.getByRole('tab', { name: 'Feed' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Play', exact: true })).toBeHidden();
});
