import type { Page } from '@playwright/test';

import { signUp } from './support/signUp';
import { expect, signIn, test } from './support/test';

// Scrolling to what still moves would push the pages aside, and the next slow press would miss.
const press = (page: Page, name: string | RegExp, delay = 0) =>
  page.getByRole('button', { name }).filter({ visible: true }).last().click({ delay, scroll: 'none' });
const goOn = (page: Page) => press(page, /^Continue$/);
const isOn = (page: Page, title: string) =>
  expect(page.getByRole('heading', { name: title }).filter({ visible: true }).last()).toBeVisible({
    timeout: 15_000,
  });

test('a new person gets from the first question into the app, interrupted and refused on the way', async ({
  page,
  bridge,
  control,
}) => {
  test.setTimeout(180_000);
  await signUp(page, 'lena@oblune.test');

  await test.step('who they are; a restart keeps what was typed', async () => {
    await isOn(page, 'Introduce yourself');
    const nickname = page.getByRole('textbox', { name: 'Nickname' });
    await expect(nickname).toHaveValue('Lena');
    await nickname.fill('Lena M');
    await press(page, /^City/);
    await press(page, 'Don’t allow');
    await page.getByRole('textbox', { name: 'City' }).last().fill('Berl');
    await page.getByText('Berlin, DE').last().click();
    await press(page, 'Save');
    await page.reload();
    await expect(nickname).toHaveValue('Lena M');
    await nickname.focus();
    for (let key = 0; key < 3; key++) await page.keyboard.press('Tab');
    await expect(page.locator('button:focus')).toHaveCount(0);
    await goOn(page);

    await isOn(page, 'Tell us a bit more');
    await bridge('pressBack');
    await isOn(page, 'Introduce yourself');
    await goOn(page);
    await isOn(page, 'Tell us a bit more');
    await press(page, /^Gender/);
    await press(page, 'Female');
    await press(page, /^Birthday/);
    await page.getByRole('radio', { name: '2000', exact: true }).click();
    await press(page, 'OK');
    await expect(page.getByRole('button', { name: /^Birthday/ }).last()).toContainText('/2000');
    await goOn(page);
    await press(page, 'Confirm');

    await isOn(page, 'Get your username');
    await control('next', { operation: 'CheckIsValidAccountHandle', answer: 'fail' });
    await page.getByRole('textbox', { name: 'Username' }).fill('ines');
    await expect(page.getByText('Username is taken')).toBeVisible({ timeout: 15_000 });
    await page.getByRole('textbox', { name: 'Username' }).fill('lena.m');
    await expect(page.getByText('Username available')).toBeVisible();
    await control('next', { operation: 'UserOnboardingProfileUpsert', answer: 'fail' });
    await goOn(page);
    await expect(page.getByText('Something went wrong, please try again')).toBeVisible();
  });

  await test.step('a chosen username outlives a restart; whoever turns back while it is saved saves it again', async () => {
    const confirmBirthday = async () => {
      await isOn(page, 'Tell us a bit more');
      await goOn(page);
      await press(page, 'Confirm');
      await isOn(page, 'Get your username');
    };
    await page.reload();
    await isOn(page, 'Introduce yourself');
    await goOn(page);
    await confirmBirthday();
    await expect(page.getByRole('textbox', { name: 'Username' })).toHaveValue('lena.m');
    await expect(page.getByText('Username available')).toBeVisible();

    await control('next', {
      operation: 'UserOnboardingProfileUpsert',
      answer: 'delay',
      milliseconds: 6000,
    });
    const saved = page.waitForResponse((answer) =>
      Boolean(answer.request().postData()?.includes('UserOnboardingProfileUpsert')),
    );
    await goOn(page);
    await bridge('pressBack');
    // What has been corrected meanwhile is still to be saved.
    await confirmBirthday();
    await saved;
    await page.waitForTimeout(1000);
    await expect(page.getByRole('heading', { name: 'Get your username' })).toBeInViewport();
    await goOn(page);
  });

  await test.step('what the app is, and whose music they like', async () => {
    for (const lesson of ['Meet New Music Friends', 'Collect Lathmarks', 'Show Your Music Taste']) {
      await isOn(page, lesson);
      await goOn(page);
    }
    await isOn(page, 'Choose 5 artists you like');
    const search = page.getByRole('textbox', { name: /^Your artist choice/ });
    await search.click({ scroll: 'none' });
    for (const artist of ['Mira Sol', 'Low Tides', 'Tiger Pulse', 'Deep Larder']) await press(page, artist);
    await search.fill('Koi');
    await press(page, 'Cancel', 400);
    await isOn(page, 'Choose 1 artist you like');
    await goOn(page);
    const reminder = page.getByRole('status').filter({ hasText: 'Choose 1 artist you like' });
    await expect(reminder).toBeVisible();
    await press(page, 'Koi & Kite');
    await expect(reminder).toBeHidden({ timeout: 2000 });
    await isOn(page, "You're ready to go");
    await goOn(page);
    await isOn(page, 'Connect your streaming service');
    await control('next', { operation: 'SkipDspOnboardingStep', answer: 'refuse' });
    await press(page, 'Skip');
    await press(page, 'Skip');
  });

  await test.step('a refused picture is replaced', async () => {
    const picture = (file: string) =>
      `/media?url=${encodeURIComponent(`${new URL(page.url()).origin}/files/portraits/${file}.svg`)}`;
    await control('picture-verdict', { failureReason: 'NSFW' });
    await bridge('pickPicture', picture('12-freya'));
    await press(page, 'UPLOAD NOW');
    await press(page, 'Choose from library');
    await expect(page.getByText('⚠️ Too spicy for here?')).toBeVisible();
    await bridge('pickPicture', picture('11-mateo'));
    await press(page, 'UPLOAD AGAIN');
    await press(page, 'Choose from library');
    await expect(page.getByText('🔥🔥 Looking Good!')).toBeVisible();
    await goOn(page);
  });

  await test.step('a prompt with a track, and a status', async () => {
    await isOn(page, 'Show yourself with prompts');
    await press(page, 'ADD PROMPT');
    await press(page, '🎤 My karaoke crime');
    await control('next', { operation: 'AddPromptAnswer', answer: 'delay', milliseconds: 1500 });
    await page
      .getByRole('link', { name: /^Diver/ })
      .last()
      .click();
    await expect(page.getByRole('progressbar').filter({ visible: true })).toBeVisible();
    await goOn(page);
    await isOn(page, 'Add a status');
    await press(page, 'Trade you a song');
    await control('next', { operation: 'UpdateProfileStatus', answer: 'delay', milliseconds: 1500 });
    await goOn(page);
    // The page would turn without saving that one.
    const late = page.locator('button', { hasText: 'One earphone free' });
    await late.click({ force: true });
    expect(await late.getAttribute('aria-pressed')).toBe('false');
  });

  await test.step('notifications, a rating, and friends that count by threes', async () => {
    await press(page, 'Allow');
    await press(page, 'Don’t allow');
    await expect(page.getByText('Turn on Push Notifications')).toBeVisible();
    await press(page, 'Cancel');
    await press(page, 'Not now');
    await goOn(page);
    for (let friend = 0; friend < 3; friend++) {
      await press(page, 'Select');
      await control('next', { operation: 'OnboardingFriendInvited', answer: 'delay', milliseconds: 700 });
      await press(page, 'Messages');
      await expect(page.getByRole('button', { name: 'invite now' })).toHaveAttribute('aria-busy', 'true');
      await expect(page.getByRole('button', { name: 'Done', exact: true })).toHaveCount(friend + 1);
      await bridge('setOnline', false);
      await bridge('setOnline', true);
    }
    await press(page, 'continue');
  });

  await test.step('whom they want to meet, and the first words', async () => {
    await goOn(page);
    // Until somebody has been found, the button only shakes.
    await isOn(page, 'Time to make Music Friends');
    await press(page, /SAY HI/);
    await page.getByRole('radio').last().click();
    await control('next', { operation: 'OnboardingSendInviteDMs', answer: 'lose', times: 9 });
    await press(page, /SAY HI/);
    await expect(page.getByText('Something went wrong, please try again')).toBeVisible();
    await press(page, /SAY HI/);
    await expect(page.getByRole('tab', { name: 'Feed' })).toBeVisible({ timeout: 15_000 });
  });
});

test('beside a search for artists, one press tries again, and the keyboard reaches "Cancel"', async ({
  page,
  control,
}) => {
  const email = 'ravi@oblune.test';
  await control('onboarding', { email, steps: ['Chat'] });
  await control('next', { operation: 'GetPublicProfiles', answer: 'fail', times: 2 });
  await signIn(page, email);
  const search = page.getByRole('textbox', { name: /^Your artist choice/ });
  const retry = page.getByRole('button', { name: 'Try again' });
  await expect(retry).toBeVisible();
  await search.click();
  await expect(page.getByRole('heading', { name: 'Choose 5 artists you like' })).toBeHidden();
  await retry.click({ delay: 400 });
  await expect(page.getByRole('button', { name: 'Mira Sol' })).toBeVisible();

  await search.fill('Koi');
  for (const name of ['Clear text', 'Cancel']) {
    await page.keyboard.press('Tab');
    await page.waitForTimeout(400);
    await expect(page.getByRole('button', { name })).toBeFocused();
  }
  await page.keyboard.press('Enter');
  await expect(search).toHaveValue('');
});

test('a new picture joins those that the profile has, whatever has been loaded', async ({
  page,
  bridge,
  control,
}) => {
  const email = 'ravi@oblune.test';
  await control('onboarding', { email, steps: ['ProfilePicture', 'Status'] });
  await control('next', { operation: 'GetPictureAnalysisResults', answer: 'fail', times: 2 });
  await signIn(page, email);
  const remove = page.getByRole('button', { name: 'Delete', exact: true });
  await expect(remove).toHaveCount(5);
  const portrait = `/media?url=${encodeURIComponent(new URL('/files/portraits/11-mateo.svg', page.url()).href)}`;
  await bridge('pickPicture', portrait);
  const add = page.getByRole('button', { name: 'Add a photo' });
  await add.scrollIntoViewIfNeeded();
  await expect(page.getByText('📸 Add more pics')).toBeVisible();
  await control('next', { operation: '/files/uploads', answer: 'fail', times: 3 });
  await add.click();
  await press(page, 'Choose from library');
  await expect(page.getByText('🤔 Something went wrong')).toBeVisible({ timeout: 15_000 });
  await bridge('pickPicture', portrait);
  await press(page, 'TRY AGAIN');
  await press(page, 'Choose from library');
  await expect(remove).toHaveCount(6);
});

test('a link that was opened before signing in leads on after onboarding, also if the app was closed on the way', async ({
  page,
  bridge,
  control,
}) => {
  const email = 'ravi@oblune.test';
  await control('onboarding', { email, steps: ['Status'] });
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Continue With Email' })).toBeVisible();
  await bridge('openLink', 'https://listen.oblune.test/profile?deep_link_sub3=1005');
  await signIn(page, email);
  await expect(page.getByRole('heading', { name: /status/i }).last()).toBeVisible();
  await control('onboarding', { email });
  await page.reload();
  await expect(page.getByRole('heading', { name: /^Theo/ }).last()).toBeVisible();
});

test.describe('east of Greenwich', () => {
  test.use({ timezoneId: 'Europe/Berlin' });
  test('a birthday that is known already stays the same day', async ({ page, control }) => {
    await control('onboarding', { email: 'ravi@oblune.test', steps: ['BasicInfo'] });
    await signIn(page, 'ravi@oblune.test');
    await goOn(page);
    await expect(page.getByRole('button', { name: 'Birthday, 14/03/2002' })).toBeVisible();
  });
});

test.describe('somebody who is held back sees why', () => {
  for (const [email, text] of [
    ['wren@oblune.test', 'Unfortunately, due to licensing agreements'],
    ['omar@oblune.test', 'Please Contact Us'],
    ['celeste@oblune.test', 'You need to update the app to continue using it'],
  ] as const) {
    test(email, async ({ page }) => {
      await signIn(page, email);
      await expect(page.getByText(text)).toBeVisible({ timeout: 15_000 });
      await expect(page.getByRole('tablist')).toBeHidden();
    });
  }
});

test('somebody who was let in before gets in although the steps can’t be read; somebody new waits', async ({
  page,
  control,
}) => {
  const breakSteps = () => control('next', { operation: 'GetOnboardingSteps', answer: 'fail', times: 12 });
  await signIn(page, 'ravi@oblune.test');
  await expect(page.getByRole('tab', { name: 'Feed' })).toBeVisible();
  await breakSteps();
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Feed' })).toBeVisible({ timeout: 8000 });

  await page.evaluate(() => localStorage.removeItem('oblune/MainUserDataStorage/OnboardingIsNothingLeft'));
  await breakSteps();
  await page.reload();
  await expect(page.getByText('Something went wrong')).toBeVisible({ timeout: 30_000 });
  await press(page, 'Log out');
  await expect(page.getByRole('button', { name: 'Continue With Email' })).toBeVisible();
});
