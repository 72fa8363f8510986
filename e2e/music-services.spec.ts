import type { Page } from '@playwright/test';

import { development } from '../settings/development';
import { expect, signIn, test, type Bridge } from './support/test';

const HOUR = 3_600_000;
const TRY_AGAIN = 'Something went wrong, please try again';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const synced = (page: Page) => page.getByText('Synced', { exact: true });

async function openProviders(page: Page, bridge: Bridge) {
  await expect(page.getByRole('tab', { name: 'Feed' })).toBeVisible();
  await bridge('navigate', 'Settings');
  await button(page, 'Music Providers').click();
  await expect(page.getByRole('heading', { name: 'Music Providers' })).toBeVisible();
}

/** Presses the button that opens the service's page, and answers there. */
async function answer(page: Page, name: string, choice: string) {
  const opening = page.waitForEvent('popup');
  await button(page, name).click();
  const popup = await opening;
  const closing = popup.waitForEvent('close');
  const press = popup.getByRole('button', { name: choice, exact: true }).click();
  // The page may be gone before the press is reported as done.
  await Promise.all([closing, press.catch(() => undefined)]);
}

for (const service of ['Spotify', 'Apple Music']) {
  test(`${service} is connected once the person agrees, and removed again`, async ({
    page,
    bridge,
    control,
  }) => {
    await signIn(page, 'ines@oblune.test');
    await openProviders(page, bridge);

    for (const choice of ['Refuse', 'Cancel']) {
      await answer(page, `Connect ${service}`, choice);
      await expect(button(page, `Connect ${service}`)).toBeEnabled();
    }
    await expect(page.getByText(TRY_AGAIN)).toBeHidden();

    await answer(page, `Connect ${service}`, 'Allow');
    await expect(page.getByText('Connected successfully')).toBeVisible();
    await expect(synced(page)).toBeVisible();
    await expect(page.getByText(/^Last synced/)).toBeVisible();

    await page.reload();
    await openProviders(page, bridge);
    await expect(synced(page)).toBeVisible();

    await button(page, `More actions for ${service}`).click();
    await button(page, 'Disconnect').click();
    await expect(page.getByText('Your synced music data will be permanently deleted')).toBeVisible();
    await control('next', {
      operation: 'GetUserDspConnections',
      answer: 'delay',
      milliseconds: 5000,
      times: 9,
    });
    await button(page, 'Confirm').click();
    await expect(button(page, `Connect ${service}`)).toBeVisible({ timeout: 3000 });
    await expect(synced(page)).toBeHidden();
    await expect(page.getByText(/^Last synced/)).toBeHidden({ timeout: 1000 });
  });
}

test('an expired permission is requested again', async ({ page, bridge, control }) => {
  await signIn(page, 'ines@oblune.test');
  await openProviders(page, bridge);
  await answer(page, 'Connect Spotify', 'Allow for one hour');
  await expect(synced(page)).toBeVisible();

  await control('clock', { milliseconds: HOUR });
  await bridge('pressBack');
  await button(page, 'Music Providers').click();
  await expect(page.getByText('The permission has expired')).toBeVisible();
  await control('next', {
    operation: 'GetUserDspConnections',
    answer: 'delay',
    milliseconds: 5000,
    times: 9,
  });
  await answer(page, 'Reconnect Spotify', 'Allow');
  await expect(synced(page)).toBeVisible({ timeout: 3000 });
  await expect(page.getByText('The permission has expired')).toBeHidden({ timeout: 1000 });
});

test('a service without its key is only there to be removed', async ({ page, bridge, baseURL }) => {
  const constants = {
    ...development.constants,
    OBLUNE_API_HOST: `${baseURL}/api`,
    SPOTIFY_CLIENT_ID: '',
  };
  await page.addInitScript((walkSettings) => Object.assign(globalThis, { walkSettings }), { constants });
  await signIn(page, 'ravi@oblune.test');
  await openProviders(page, bridge);
  await button(page, 'More actions for Spotify').click();
  await button(page, 'Disconnect').click();
  await button(page, 'Confirm').click();
  await expect(synced(page)).toBeHidden();
  await expect(button(page, 'Connect Apple Music')).toBeVisible();
  await expect(page.getByText('Spotify', { exact: true }).last()).toBeHidden();
});

test('a failure is reported, and changes nothing', async ({ page, bridge, control }) => {
  await signIn(page, 'ravi@oblune.test');
  await openProviders(page, bridge);

  await answer(page, 'Connect Apple Music', 'Allow without a subscription');
  await expect(page.getByText('Apple Music subscription required')).toBeVisible();
  await button(page, 'OK').click();

  await control('next', { operation: 'DspConnectAppleMusic', answer: 'refuse' });
  await answer(page, 'Connect Apple Music', 'Allow');
  await expect(page.getByText(TRY_AGAIN)).toBeVisible();
  await expect(button(page, 'Connect Apple Music')).toBeEnabled();
  await expect(page.getByText(TRY_AGAIN)).toBeHidden();

  await control('next', { operation: 'DspDisconnect', answer: 'fail' });
  await button(page, 'More actions for Spotify').click();
  await button(page, 'Disconnect').click();
  await button(page, 'Confirm').click();
  await expect(page.getByText(TRY_AGAIN)).toBeVisible();
  await button(page, 'Cancel').click();
  await expect(synced(page)).toBeVisible();

  await bridge('navigate', 'ConfirmDisconnectMusicProvider', { provider: 'Unknown' });
  // By then the screen has come and gone.
  await page.waitForTimeout(1000);
  await expect(synced(page)).toBeVisible();
});

test('the permission of Apple Music is renewed when the app opens', async ({ page, bridge, request }) => {
  await signIn(page, 'ines@oblune.test');
  await openProviders(page, bridge);
  await answer(page, 'Connect Apple Music', 'Allow');
  await expect(synced(page)).toBeVisible();

  await page.reload();
  const renewals = async () => {
    const records = await (await request.get('/control/records?service=analytics')).json();
    return records.filter(({ name }: { name?: string }) => name?.startsWith('Dsp SilentRefresh')).length;
  };
  await expect.poll(renewals).toBe(2);
});
