import { expect, signIn, test } from './support/test';

test('a mouse drags a row into another place without pressing it', async ({ page, bridge }) => {
  await signIn(page, 'ravi@oblune.test');
  await expect(page.getByRole('tab', { name: 'Feed' })).toBeVisible();
  const loaded = page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('query GetJoinedChatChannels(')),
  );
  await bridge('navigate', 'JoinedArtistChatChannels', { profileId: 1001 });
  const row = (name: string) => page.getByText(name, { exact: true }).last();
  const topOf = async (name: string) => (await row(name).boundingBox())!.y;
  await expect(row('Nocturne Avenue')).toBeVisible();
  // The rows that were known before give way to those that arrive.
  await loaded;
  await page.waitForTimeout(500);

  const [from, to] = [await topOf('Mira Sol'), await topOf('Nocturne Avenue')];
  await page.mouse.move(120, from + 8);
  await page.mouse.down();
  for (let step = 1; step <= 10; step++) {
    await page.mouse.move(120, from + 8 + ((to - from) * step) / 10);
    await page.waitForTimeout(16);
  }
  await page.mouse.up();
  await expect.poll(() => topOf('Mira Sol')).toBeGreaterThan(await topOf('Tiger Pulse'));
  await expect(page.getByRole('button', { name: 'Save' })).toBeVisible();

  const search = page.getByPlaceholder('Search artists...');
  await search.fill('Koi');
  await expect(row('Tiger Pulse')).toBeHidden();
  await search.clear();
  await expect.poll(() => topOf('Mira Sol')).toBeGreaterThan(await topOf('Tiger Pulse'));

  await row('Tiger Pulse').click();
  await expect(page.getByText('15.5k Followers')).toBeVisible();
});
