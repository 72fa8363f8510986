import type { Page } from '@playwright/test';

import { allowNotifications, DEMO_PASSWORD, expect, signIn, test } from './support/test';

const RAVI = 'ravi@oblune.test';
const EMAIL_NOT_VALID = 'Email is not valid';

const field = (page: Page, name: string) =>
  page.getByRole('textbox', { name, exact: true }).filter({ visible: true }).last();
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();
/** By key: every browser presses what is clicked. */
const follow = (page: Page, name: string) => page.getByRole('link', { name }).last().press('Enter');
const isInside = (page: Page) => expect(page.getByRole('tab', { name: 'Feed' })).toBeVisible();
const says = (page: Page, text: string) => expect(page.getByText(text).last()).toBeVisible();

async function fill(page: Page, values: Record<string, string>) {
  for (const [name, value] of Object.entries(values)) await field(page, name).fill(value);
}

async function readMail(page: Page): Promise<{ to: string; code: string; link: string }> {
  const mails = await (await page.request.get('/control/mails')).json();
  return mails.at(-1);
}

async function openLogIn(page: Page) {
  await page.goto('/');
  await press(page, 'Continue With Email');
  await follow(page, 'Have an account? Log In');
}

async function logIn(page: Page, email: string) {
  await openLogIn(page);
  await fill(page, { Email: email, Password: DEMO_PASSWORD });
  await press(page, 'Continue');
  await isInside(page);
}

async function openCodeScreen(page: Page, email: string) {
  await page.goto('/');
  await press(page, 'Continue With Email');
  await fill(page, { Email: email, Password: 'a-good-one' });
  await press(page, 'Continue');
  await says(page, 'Verify your email');
}

const codeField = (page: Page) => page.getByRole('textbox', { name: /verification code/ });
const otherThan = (code: string) => (code === '1234' ? '4321' : '1234');

test('signs up with the code from the mail, after a wrong one and a failure', async ({ page, control }) => {
  await page.goto('/');
  await press(page, 'Continue With Email');
  await fill(page, { Email: 'lena@oblune', Password: 'short' });
  await says(page, EMAIL_NOT_VALID);
  await says(page, 'This field is too short');
  await expect(page.getByRole('button', { name: 'Continue', exact: true })).toBeHidden();

  await fill(page, { Email: RAVI, Password: 'a-good-one' });
  await press(page, 'Continue');
  await says(page, 'This e-mail address is taken');
  await follow(page, 'Have an account? Log In');
  await expect(field(page, 'Email')).toHaveValue(RAVI);
  await press(page, 'Back');

  await fill(page, { Email: 'lena@oblune.test ' });
  await press(page, 'Continue');
  await says(page, 'Resend In');
  const { to, code } = await readMail(page);
  expect(to).toBe('lena@oblune.test');

  await codeField(page).fill(otherThan(code));
  await expect(codeField(page)).toHaveValue('');

  await control('next', { operation: '/auth/sign-up', answer: 'fail' });
  await codeField(page).fill(code);
  await says(page, 'Something went wrong, please try again');
  await press(page, 'Continue');

  await says(page, 'Introduce yourself');
  const readRecords = async () => (await page.request.get('/control/records?service=analytics')).json();
  await expect.poll(readRecords).toContainEqual(
    expect.objectContaining({
      name: 'Landing SignInCompleted',
      properties: expect.objectContaining({ sign_in_provider: 'Email' }),
    }),
  );
  const login = await page.request.post('/api/auth/login', { data: { email: to, password: 'a-good-one' } });
  expect(login.ok()).toBe(true);
});

test('an answer after going back neither opens a screen nor makes an account', async ({
  page,
  bridge,
  control,
}) => {
  const answerLate = (operation: string) =>
    control('next', { operation, answer: 'delay', milliseconds: 1000 });
  await page.goto('/');
  await press(page, 'Continue With Email');
  await fill(page, { Email: 'lena@oblune.test', Password: 'a-good-one' });
  await answerLate('RequestEmailVerification');
  let answer = page.waitForResponse(/graphql/);
  await press(page, 'Continue');
  await bridge('pressBack');
  await answer;
  await expect(page.getByRole('button', { name: 'Continue With Email' })).toBeVisible();
  await expect(page.getByText('Verify your email')).toBeHidden();

  await openCodeScreen(page, 'lena@oblune.test');
  const { code } = await readMail(page);
  await answerLate('VerifyEmail');
  answer = page.waitForResponse(/graphql/);
  await codeField(page).fill(code);
  await bridge('pressBack');
  await answer;
  // The right code would complete the sign-up a second after its answer.
  await page.waitForTimeout(1500);
  await says(page, 'Create account');
});

test('signs up after signing in to another account got stuck halfway', async ({ page, control }) => {
  await openLogIn(page);
  await control('next', { operation: 'GetAuthenticatedUser', answer: 'fail', times: 2 });
  await fill(page, { Email: RAVI, Password: DEMO_PASSWORD });
  await press(page, 'Continue');
  await says(page, 'Something went wrong, check your credentials');

  await follow(page, 'Sign Up');
  await fill(page, { Email: 'lena@oblune.test', Password: 'a-good-one' });
  await field(page, 'Password').press('Enter');
  await says(page, 'Verify your email');
  await codeField(page).fill((await readMail(page)).code);
  await says(page, 'Introduce yourself');
});

test('a slow sign-up shows its progress, and a short phone shows both faces first', async ({
  page,
  control,
}) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await page.goto('/');
  // Its upper part is cut off, not the one behind the buttons.
  expect((await page.locator('video').boundingBox())!.y).toBeLessThan(0);

  await openCodeScreen(page, 'slow@oblune.test');
  await control('next', { operation: '/auth/sign-up', answer: 'delay', milliseconds: 3000 });
  await codeField(page).fill((await readMail(page)).code);
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible();
  await says(page, 'Introduce yourself');
});

test('says when a code has been tried too often, and sends another one', async ({ page }) => {
  await page.clock.install();
  const email = 'lena@oblune.test';
  await openCodeScreen(page, email);
  const { code } = await readMail(page);
  const query =
    'mutation VerifyEmail($input: VerifyEmailInput!) { verifyEmail(verifyEmailInput: $input) { success } }';
  const variables = { input: { email, code: otherThan(code) } };
  for (let attempt = 0; attempt < 10; attempt++) {
    await page.request.post('/api/graphql', { data: { query, variables } });
  }

  await codeField(page).fill(code);
  await says(page, 'Too many attempts. Ask for a new code');

  await expect(page.getByRole('button', { name: /^Resend/ })).toBeDisabled();
  await page.clock.runFor(31_000);
  await press(page, 'Resend');
  await expect(page.getByRole('button', { name: 'Resend In 30s' })).toBeDisabled();
  await expect.poll(async () => (await (await page.request.get('/control/mails')).json()).length).toBe(2);
});

test('signs in with an e-mail address; a wrong password keeps what was typed', async ({ page }) => {
  await openLogIn(page);
  await fill(page, { Email: 'ravi', Password: 'wrong-password' });
  await says(page, EMAIL_NOT_VALID);
  await fill(page, { Email: RAVI });
  await press(page, 'Continue');
  await says(page, 'Something went wrong, check your credentials');
  await expect(field(page, 'Email')).toHaveValue(RAVI);

  await field(page, 'Password').fill(DEMO_PASSWORD);
  await field(page, 'Password').press('Enter');
  await isInside(page);
});

test('a keyboard on a short phone leaves the password clear of what floats above it', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await openLogIn(page);
  await fill(page, { Email: RAVI, Password: DEMO_PASSWORD });
  await page.setViewportSize({ width: 360, height: 380 });
  const submit = (await page.getByRole('button', { name: 'Continue', exact: true }).last().boundingBox())!;
  await expect
    .poll(async () => {
      const { y, height } = (await field(page, 'Password').boundingBox())!;
      return y > 0 && y + height < submit.y;
    })
    .toBe(true);
});

test('signs in with Google, after cancelling and after a refusal', async ({ page, control }) => {
  await page.goto('/');
  const choose = async (name: string) => {
    const opening = page.waitForEvent('popup');
    await press(page, 'Continue With Google');
    const provider = await opening;
    // One way at a time.
    await press(page, 'Continue With Email');
    const closing = provider.waitForEvent('close');
    await provider.getByRole('button', { name }).click({ noWaitAfter: true });
    await closing;
  };

  await choose('Cancel');
  await control('next', { operation: '/auth/login-google', answer: 'fail', status: 401 });
  const refusal = page.waitForResponse(/login-google/);
  await choose('milo@oblune.test');
  expect((await refusal).status()).toBe(401);

  await choose('milo@oblune.test');
  await isInside(page);
});

test('what was told before the sign-in isn’t there after it', async ({ page }) => {
  await openLogIn(page);
  await follow(page, 'Forgot password');
  await field(page, 'Email').fill('ines@oblune.test');
  await press(page, 'Continue');
  const notice = page.getByText('Password reset email has been sent');
  await expect(notice).toBeVisible();
  await fill(page, { Email: RAVI, Password: DEMO_PASSWORD });
  await press(page, 'Continue');
  await isInside(page);
  await expect(notice).toBeHidden({ timeout: 1500 });
});

test('sets a new password with the link from the mail, which works once', async ({
  page,
  bridge,
  control,
}) => {
  await openLogIn(page);
  await follow(page, 'Forgot password');
  await field(page, 'Email').fill(RAVI);
  await press(page, 'Continue');
  await says(page, 'Password reset email has been sent');
  await says(page, 'Log In');

  const { link } = await readMail(page);
  await bridge('openLink', link.replace(/code=[^&]+/, 'code=expired'));
  await fill(page, { 'New Password': 'a-new-one', 'Repeat Password': 'another-one' });
  await says(page, 'Passwords are not identical');
  await fill(page, { 'Repeat Password': 'a-new-one' });
  await press(page, 'Continue');
  await says(page, 'The link seems broken or expired');
  // Cut short, as some mail programs do.
  await bridge('openLink', link.replace(/\.test$/, ''));
  await expect(page.getByRole('button', { name: 'Continue', exact: true })).toBeHidden();
  await says(page, 'The link seems broken or expired');
  await bridge('openLink', link);
  await expect(page.getByText('The link seems broken or expired')).toBeHidden();

  // As `npm start` prints it, for the browser's address bar.
  await page.goto(`/?link=${encodeURIComponent(link)}`);
  await fill(page, { 'New Password': 'a-new-one', 'Repeat Password': 'a-new-one' });
  await control('next', { operation: '/auth/login', answer: 'fail' });
  await press(page, 'Continue');
  await says(page, 'Something went wrong, please try again');
  await press(page, 'Continue');
  await says(page, 'Password reset successful');
  await isInside(page);
});

test('a suspended account and a banned device lead to the support team', async ({
  page,
  bridge,
  control,
}) => {
  await openLogIn(page);
  await fill(page, { Email: 'tomas@oblune.test', Password: DEMO_PASSWORD });
  await press(page, 'Continue');
  await says(page, 'Account Temporarily Suspended');
  await press(page, 'Contact Us');
  await says(page, 'To: support@oblune.test\nSubject: Account Suspended - tomas@oblune.test');

  await signIn(page, RAVI);
  await isInside(page);
  const stored = await page.evaluate(() => localStorage.getItem('oblune/MainUserDataStorage/UserDataAtom'));
  const profileId = JSON.parse(stored!).user.profiles[0].id;
  await control('ban-device');
  await control('expire-tokens');
  await bridge('setForeground', false);
  await bridge('setForeground', true);
  await says(page, 'Account Temporarily Suspended');
  await expect(page.getByText('Your session has expired')).toBeHidden();
  await press(page, 'Contact Us');
  await says(page, `Subject: Account Suspended - ${profileId}`);
});

test('going back doesn’t get past the notice of an unverified account', async ({ page, bridge }) => {
  await signIn(page, 'noor@oblune.test');
  await isInside(page);
  await bridge('navigate', 'VerificationLimitReached');
  await says(page, 'Please Contact Us');
  await bridge('pressBack');
  await says(page, 'Please Contact Us');
  await press(page, 'Sign Out');
  await expect(page.getByRole('button', { name: 'Continue With Google' })).toBeVisible();
});

test('whoever uses the phone next gets none of the last one’s notifications', async ({
  page,
  bridge,
  control,
}) => {
  await signIn(page, RAVI);
  await isInside(page);
  await allowNotifications(page, bridge);
  await isInside(page);
  await control('end-sessions');
  await bridge('setForeground', false);
  await bridge('setForeground', true);
  await says(page, 'Your session has expired. Please log in again.');

  const registered = page.waitForResponse(/add-device-token/);
  await logIn(page, 'ines@oblune.test');
  await registered;
  await control('push', { to: 'ravi.wav', body: 'For Ravi alone' });
  await control('push', { to: 'ines', body: 'For Ines' });
  await says(page, 'For Ines');
  // One that was on its way before the phone gave up its token.
  await bridge('pushArrives', { body: 'For Ravi alone', data: { recipientProfileId: '1001' } });
  await page.waitForTimeout(300);
  await expect(page.getByText('For Ravi alone')).toBeHidden({ timeout: 1000 });
});

test('a tab goes along when somebody else signs in through another one', async ({
  page,
  bridge,
  context,
}) => {
  await signIn(page, RAVI);
  await isInside(page);
  const other = await context.newPage();
  await other.goto('/');
  await isInside(other);
  let restarts = 0;
  page.on('request', (request) => (restarts += Number(request.isNavigationRequest())));
  await other.evaluate(() => (window as any).oblune.navigate('Settings'));
  await press(other, 'Log out');
  await expect(page.getByRole('button', { name: 'Continue With Email' })).toBeVisible();
  expect(restarts).toBe(1);
  await logIn(other, 'ines@oblune.test');

  await isInside(page);
  await bridge('navigate', 'Settings');
  await says(page, 'INES');
});
