import type { Page } from '@playwright/test';

import { DEMO_PASSWORD, expect, signIn, test, type Bridge } from './support/test';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const choice = (page: Page, name: string) => page.getByRole('switch', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

async function openSettings(page: Page, bridge: Bridge) {
  await expect(page.getByRole('tab', { name: 'Feed' })).toBeVisible();
  await bridge('navigate', 'Settings');
  await expect(heading(page, 'Settings')).toBeVisible();
}

test('every entry of the menu leads somewhere, and what is switched off stays off', async ({
  page,
  bridge,
  control,
}) => {
  await signIn(page, 'ravi@oblune.test');
  await openSettings(page, bridge);

  await test.step('the account', async () => {
    await press(page, 'Account');
    await expect(page.getByText('ravi@oblune.test')).toBeVisible();
    await press(page, 'Change Password Coming soon');
    await expect(page.getByText('Stay tuned!')).toBeVisible();
    await expect(page.getByText('Stay tuned!')).toBeHidden();
    await bridge('pressBack');
  });

  await test.step('support and the legal pages', async () => {
    await press(page, 'Contact Us');
    await press(page, 'Email us');
    await expect(page.getByText('To: support@oblune.test')).toBeVisible();
    await press(page, 'Cancel');
    await expect(page.getByText('To: support@oblune.test')).toBeHidden();
    await bridge('pressBack');
    await press(page, 'About');
    await expect(page.getByText('1.0.0(1)')).toBeVisible();
    await press(page, 'Privacy Policy');
    await expect(page.frameLocator('iframe').getByText('What we keep')).toBeVisible();
    await bridge('pressBack');
    await bridge('pressBack');
  });

  await test.step('preferences', async () => {
    await press(page, 'Preferences');
    await choice(page, 'Shake to send feedback').click();
    await expect(choice(page, 'Shake to send feedback')).not.toBeChecked();
    await bridge('pressBack');
  });

  await test.step('notifications, two of them changed at once', async () => {
    await control('next', {
      operation: 'GetNotificationPreferences',
      answer: 'delay',
      milliseconds: 500,
    });
    await press(page, 'Notifications');
    await expect(page.getByText('New DMs')).toBeVisible();
    await expect(choice(page, 'New DMs')).toBeHidden();
    await control('next', {
      operation: 'UpdateNotificationPreferences',
      answer: 'delay',
      milliseconds: 500,
    });
    const saved = page.waitForResponse((response) =>
      /"artistReleaseNotificationsEnabled":false/.test(response.request().postData() ?? ''),
    );
    await choice(page, 'New DMs').click();
    await choice(page, 'Artist releases').click();
    await expect(choice(page, 'Artist releases')).not.toBeChecked();
    await expect(choice(page, 'New DMs')).not.toBeChecked();
    await saved;
  });

  await page.reload();
  await openSettings(page, bridge);
  await press(page, 'Notifications');
  await expect(choice(page, 'New DMs')).not.toBeChecked();
  await expect(choice(page, 'Artist releases')).not.toBeChecked();
  await expect(choice(page, 'Friend requests')).toBeChecked();
  await bridge('pressBack');
  await press(page, 'Preferences');
  await expect(choice(page, 'Shake to send feedback')).not.toBeChecked();
});

test('an account is deleted after two questions, and not when the team has to do it', async ({
  page,
  bridge,
  control,
}) => {
  await signIn(page, 'ravi@oblune.test');
  await openSettings(page, bridge);
  await press(page, 'Account');
  const confirmTwice = async () => {
    await press(page, 'Delete your account');
    await expect(heading(page, 'Delete your account')).toBeVisible();
    await page.getByRole('button', { name: 'Yes, Delete Account' }).dblclick();
    await expect(heading(page, 'Are you sure?')).toBeVisible();
    await press(page, 'Yes, Delete Account');
  };

  await control('next', { operation: 'DeleteUserProfile', answer: 'refuse' });
  await confirmTwice();
  await expect(heading(page, 'Submit Request')).toBeVisible();
  await press(page, 'OK');

  await control('next', { operation: 'DeleteUserProfile', answer: 'fail' });
  await confirmTwice();
  await expect(page.getByText('Something went wrong, please try again')).toBeVisible();
  await expect(heading(page, 'Are you sure?')).toBeVisible();
  await expect(page.getByText('Something went wrong, please try again')).toBeHidden();

  await press(page, 'Yes, Delete Account');
  await expect(page.getByText('Your account has been deleted.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Continue With Email' })).toBeVisible();
  const answer = await page.request.post('/api/auth/login', {
    data: { email: 'ravi@oblune.test', password: DEMO_PASSWORD },
  });
  expect(answer.status()).toBe(401);
});

test('unblocking some people hides none of those further down', async ({ page, bridge }) => {
  await signIn(page, 'idris@staff.oblune.test');
  await openSettings(page, bridge);
  await press(page, 'Blocked accounts');

  const buttons = page.getByRole('button', { name: /^Block(ed)? =/ });
  for (const handle of ['=signe.mp3', '=benaliplays', '=thackray.wax']) {
    await press(page, `Blocked ${handle}`);
    await press(page, 'Unblock');
    await expect(page.getByText(`${handle.slice(1)} has been unblocked`)).toBeVisible();
    await expect(page.getByRole('button', { name: `Block ${handle}` })).toBeVisible();
    await expect(page.getByText('has been unblocked')).toBeHidden();
  }

  const seen = new Set<string>();
  await buttons.first().hover();
  await expect(async () => {
    for (const name of await buttons.evaluateAll((all) => all.map((button) => button.ariaLabel))) {
      seen.add(name!.replace(/^.*=/, ''));
    }
    await page.mouse.wheel(0, 300);
    expect(seen.size).toBe(45);
  }).toPass({ intervals: [100], timeout: 20_000 });

  await page.reload();
  await openSettings(page, bridge);
  await press(page, 'Blocked accounts');
  await expect(page.getByRole('button', { name: 'Blocked =elogarnier45' })).toBeVisible();
  await expect(page.getByText('=signe.mp3')).toBeHidden();
});

async function readFeedback(page: Page) {
  const records = await (await page.request.get('/control/records?service=analytics')).json();
  return records.filter(({ name }: { name?: string }) => name?.startsWith('Feedback '));
}

test('feedback arrives with what was typed', async ({ page, bridge }) => {
  await signIn(page, 'ravi@oblune.test');
  await openSettings(page, bridge);
  await press(page, 'Send Feedback');
  await press(page, 'Submit');
  await expect(page.getByText("The feedback can't be empty")).toBeVisible();

  await page.getByRole('textbox', { name: 'Please leave your comment' }).fill('More\nB-sides ');
  await page.getByRole('button', { name: 'Submit' }).dblclick();
  await expect(page.getByText('Thank you for your feedback')).toBeVisible();
  await expect(heading(page, 'Settings')).toBeVisible();

  await expect.poll(async () => (await readFeedback(page)).length).toBe(2);
  const [submitted, closed] = await readFeedback(page);
  expect([submitted.name, closed.name]).toEqual([
    'Feedback SendFeedbackSubmitted',
    'Feedback SendFeedbackClosed',
  ]);
  expect(submitted.properties).toMatchObject({
    trigger: 'settings',
    profile_id: 1001,
    handle: 'ravi.wav',
    feedback_message: 'More\nB-sides ',
  });
});

test('people who like the app are asked for a review, and the others for the reason', async ({
  page,
  bridge,
}) => {
  await signIn(page, 'ravi@oblune.test');
  await openSettings(page, bridge);
  const question = page.getByText('Is OBLUNE working');

  await bridge('navigate', 'UserFeedback', { screen: 'AskUserFeedback' });
  await press(page, 'Not so much');
  await expect(heading(page, 'Send Feedback')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).last().click();
  await expect(heading(page, 'Send Feedback')).toBeHidden();

  await press(page, 'I like it');
  await press(page, '★★★★★');
  await expect(question).toBeHidden();
  await expect(heading(page, 'Settings')).toBeVisible();
  await expect
    .poll(async () => (await readFeedback(page)).map(({ name }: { name: string }) => name))
    .toEqual([
      'Feedback NotSoMuchClicked',
      'Feedback SendFeedbackClosed',
      'Feedback ILikedItClicked',
      'Feedback MainPopupClosed',
    ]);
});

test('signing out leaves nothing to the next person', async ({ page, bridge }) => {
  await signIn(page, 'idris@staff.oblune.test');
  await openSettings(page, bridge);
  await press(page, 'Blocked accounts');
  await expect(page.getByText('=signe.mp3')).toBeVisible();
  await bridge('pressBack');
  await press(page, 'Notifications');
  await choice(page, 'New DMs').click();
  await expect(choice(page, 'New DMs')).not.toBeChecked();
  await bridge('pressBack');
  const message = page.getByRole('alert').getByText('Only for Idris');
  const write = () =>
    bridge('pushArrives', { body: 'Only for Idris', data: { chatChannelExternalId: 'any' } });
  await write();
  await page.getByRole('alert').getByRole('button', { name: 'Reply' }).click();
  await expect(message).toBeVisible();

  await press(page, 'Log out');
  await expect(page.getByRole('button', { name: 'Continue With Email' })).toBeVisible();
  await write();
  await press(page, 'Continue With Email');
  await expect(message).toBeHidden();
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/idris|signe/i);

  await page.getByRole('link', { name: /Log In/ }).click();
  await expect(heading(page, 'Log In')).toBeVisible();
  await page.getByRole('textbox', { name: 'Email' }).last().fill('ines@oblune.test');
  await page.getByRole('textbox', { name: 'Password' }).last().fill(DEMO_PASSWORD);
  await page.getByRole('button', { name: 'Continue', exact: true }).last().click();

  await openSettings(page, bridge);
  await expect(page.getByText('INES', { exact: true })).toBeVisible();
  await press(page, 'Blocked accounts');
  await expect(page.getByText('=joaquin')).toBeVisible();
  await expect(page.getByText('=signe.mp3')).toBeHidden();
  await bridge('pressBack');
  await press(page, 'Notifications');
  await expect(choice(page, 'New DMs')).toBeChecked();
});
