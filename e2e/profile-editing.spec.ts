import type { Page, Response } from '@playwright/test';

import { allowNotifications, expect, signIn, test, type Bridge } from './support/test';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const save = (page: Page) => press(page, 'Save changes');

async function open(page: Page, bridge: Bridge, route: string, params?: object) {
  await expect(page.getByRole('tablist').first()).toBeVisible();
  await bridge('navigate', route, params);
}

test('changes survive a restart, and a taken username is refused', async ({ page, bridge, control }) => {
  await signIn(page, 'ravi@oblune.test');
  await open(page, bridge, 'EditProfile');
  await page.getByLabel('Display Name').fill('Ravi M. 🎸');
  await page.getByLabel('Username').fill('=greta');
  await page.getByLabel('Bio').fill('Only B-sides.');
  await page.getByLabel('Snapchat').fill('ravi snaps');
  await page.getByRole('switch', { name: 'Hide Location' }).click();
  await page.getByRole('button', { name: 'Gender' }).click();
  await press(page, 'Non-binary');

  await save(page);
  await expect(page.getByText('Username is taken')).toBeVisible();
  await page.getByLabel('Username').fill('ravi.low');
  await save(page);
  await expect(page.getByLabel('Display Name')).toBeHidden();

  await page.reload();
  await open(page, bridge, 'EditProfile');
  await expect(page.getByLabel('Display Name')).toHaveValue('Ravi M. 🎸');
  await expect(page.getByLabel('Username')).toHaveValue('=ravi.low');
  await expect(page.getByLabel('Bio')).toHaveValue('Only B-sides.');
  await expect(page.getByLabel('Snapchat')).toHaveValue('@ravisnaps');
  await expect(page.getByRole('switch', { name: 'Hide Location' })).toBeChecked();
  await expect(page.getByRole('button', { name: 'Gender, Non-binary' })).toBeVisible();

  await page.getByRole('button', { name: 'City' }).click();
  await page.getByRole('textbox', { name: 'City' }).fill('Port');
  await page.getByRole('button', { name: 'Porto, Portugal' }).click();
  await control('next', { operation: 'UpdateProfile', answer: 'fail', milliseconds: 1000 });
  await press(page, 'Save');
  await press(page, 'Cancel');
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await expect(page.getByRole('button', { name: 'City, 🇬🇧 Leeds' })).toBeVisible();

  await page.getByRole('button', { name: 'City' }).click();
  await page.getByRole('textbox', { name: 'City' }).fill('Port');
  await page.getByRole('button', { name: 'Porto, Portugal' }).click();
  await control('next', { operation: 'GetAuthenticatedUser', answer: 'cut', times: 9 });
  await press(page, 'Save');
  await expect(page.getByRole('button', { name: 'City, 🇵🇹 Porto' })).toBeVisible();
});

test('a failed save keeps what was typed and says so', async ({ page, bridge, control }) => {
  await signIn(page, 'ravi@oblune.test');
  await open(page, bridge, 'EditProfile');
  await page.getByLabel('Bio').fill('Still here.');
  await control('next', { operation: 'UpdateProfile', answer: 'fail', status: 500 });
  await save(page);
  await expect(page.getByText(/^Something went wrong/)).toBeVisible();
  await page.reload();
  await open(page, bridge, 'EditProfile');
  await expect(page.getByLabel('Bio')).toHaveValue('Still here.');
  await save(page);
  await expect(page.getByLabel('Bio')).toBeHidden();

  await open(page, bridge, 'EditProfile');
  await page.getByLabel('Username').fill('ravi.low');
  await control('next', { operation: 'UpdateProfile', answer: 'lose', times: 4 });
  await save(page);
  await expect(page.getByText(/^Something went wrong/)).toBeVisible();
  await page.getByLabel('Username').fill('ravi.wav');
  await save(page);
  await expect(page.getByLabel('Username')).toBeHidden();
  const query = '{ publicProfile(profileId: 1001) { handle } }';
  const { data } = await control('as', { handle: 'ines', query });
  expect(data.publicProfile.handle).toBe('ravi.wav');
});

test('what is saved includes a cover that is still on its way, and waits for another go if that fails', async ({
  page,
  bridge,
  control,
}) => {
  await signIn(page, 'ravi@oblune.test');
  await open(page, bridge, 'EditProfile');
  const { origin } = new URL(page.url());
  const cover = page.getByRole('button', { name: 'Edit cover photo' });
  const upload = async (answer: string) => {
    await bridge('pickPicture', `/media?url=${encodeURIComponent(`${origin}/files/portraits/11-mateo.svg`)}`);
    await control('next', { operation: 'GenerateUserPreSignedAsset', answer, milliseconds: 3000 });
    await cover.click();
    await expect(cover).toBeDisabled();
  };
  await upload('fail');
  await save(page);
  await expect(page.getByText(/^Couldn’t upload your photo/)).toBeVisible();

  await upload('delay');
  const update = page.waitForRequest((request) =>
    Boolean(request.postData()?.includes('mutation UpdateProfile(')),
  );
  await save(page);
  expect((await update).postDataJSON().variables.input.cover).toMatch(/^http/);
});

test('a save that fails late takes nobody back another step, and loses nothing', async ({
  page,
  bridge,
  control,
}) => {
  await signIn(page, 'ravi@oblune.test');
  await open(page, bridge, 'Search');
  const field = page.getByPlaceholder('Search for Chatrooms to join');
  await expect(field).toBeVisible();
  await bridge('navigate', 'EditProfile');
  await page.getByLabel('Bio').fill('Gone already.');
  await control('next', { operation: 'UpdateProfile', answer: 'fail', milliseconds: 3000 });
  await save(page);
  await bridge('pressBack');
  await expect(page.getByText(/^Couldn’t save your profile/)).toBeVisible();
  await expect(field).toBeVisible();

  await bridge('navigate', 'EditProfile');
  await expect(page.getByLabel('Bio')).toHaveValue('Gone already.');
  await control('next', { operation: 'UpdateProfile', answer: 'delay', milliseconds: 3000 });
  const isUpdate = (text: string) => (answer: Response) =>
    Boolean(answer.request().postData()?.match(`mutation UpdateProfile\\(.*${text}`));
  const answers = [page.waitForResponse(isUpdate('Gone')), page.waitForResponse(isUpdate('And back'))];
  await save(page);
  await page.getByLabel('Bio').fill('And back.');
  await bridge('pressBack');
  await Promise.all(answers);
  await page.waitForTimeout(1000);
  await expect(field).toBeVisible();

  // What is chosen now would go with the screen.
  await bridge('navigate', 'EditProfilePersonalStatus');
  const status = (name: string) => page.getByRole('button', { name, exact: true });
  await status('One earphone free').click();
  await control('next', { operation: 'UpdateProfileStatus', answer: 'delay', milliseconds: 3000 });
  await press(page, 'UPDATE');
  await status('Looking for gig company').press('Enter');
  await expect(status('One earphone free')).toHaveAttribute('aria-pressed', 'true');
  await expect(status('One earphone free')).toBeHidden();
});

test('a picture is added and judged, and another main picture needs a selfie', async ({
  page,
  bridge,
  control,
}) => {
  await control('pictures', { of: 'ravi.wav', files: ['portraits/01-ravi.svg', 'portraits/02-ines.svg'] });
  await control('picture-verdict', { failureReason: 'NSFW' });
  await signIn(page, 'ravi@oblune.test');
  await bridge('setPermission', 'camera', 'granted');
  await open(page, bridge, 'EditProfileImages');
  await expect(page.getByRole('button', { name: 'Delete' })).toHaveCount(2);

  const { origin } = new URL(page.url());
  const add = async (portrait: string) => {
    const address = encodeURIComponent(`${origin}/files/portraits/${portrait}.svg`);
    await bridge('pickPicture', `/media?url=${address}`);
    await page.getByRole('button', { name: 'Add a photo' }).last().click();
    await press(page, 'Choose from library');
  };
  await add('11-mateo');
  await expect(page.getByText('Too spicy for here?')).toBeVisible();

  await page.getByRole('button', { name: 'Delete' }).first().click();
  await page
    .getByRole('dialog')
    .or(page.getByRole('alertdialog'))
    .getByText('Delete', { exact: true })
    .click();
  await expect(page.getByRole('button', { name: 'Delete' })).toHaveCount(2);
  await save(page);
  await press(page, 'Get Started');
  const choice = page.getByRole('radio');
  await expect(choice).toHaveCount(2);
  await add('12-freya');
  await expect(choice).toHaveCount(3);
  await press(page, 'Continue');
  const camera = page.getByLabel('Front camera');
  await expect.poll(() => camera.evaluate((video: HTMLVideoElement) => video.videoWidth)).toBeGreaterThan(0);
  await press(page, 'Take Photo');
  // The pictures close once the photo is judged and they are saved.
  await expect(page.getByRole('tab', { name: 'For You' })).toBeVisible();

  await open(page, bridge, 'EditProfile');
  await control('next', { operation: 'UpdateProfilePictures', answer: 'delay', milliseconds: 4000 });
  await add('13-arjun');
  await press(page, 'Edit Photo');
  const remove = page.getByRole('button', { name: 'Delete', exact: true });
  await expect(remove).toHaveCount(3);
  await remove.last().click();
  await expect(remove).toHaveCount(2);
  // The new one arrives, and the deleted one stays away.
  await expect(remove).toHaveCount(3);

  // One that arrives during a save isn't lost.
  await control('next', { operation: '/files/uploads', answer: 'delay', milliseconds: 2000 });
  await add('14-elif');
  await remove.last().click();
  await control('next', { operation: 'UpdateProfilePictures', answer: 'delay', milliseconds: 4000 });
  await save(page);
  const photos = page.getByRole('button', { name: /^Edit Photo \d/ });
  await expect(photos).toHaveCount(3);

  // A deleted one doesn't come back while that is being saved.
  await press(page, 'Edit Photo');
  await remove.last().click();
  await control('next', { operation: 'UpdateProfilePictures', answer: 'delay', milliseconds: 4000 });
  await save(page);
  await bridge('pressBack');
  await expect(photos).toHaveCount(2, { timeout: 2000 });
  await press(page, 'Edit Photo');
  await expect(remove).toHaveCount(2);
});

test('a prompt is answered with a song that was searched and heard', async ({ page, bridge, control }) => {
  await signIn(page, 'ravi@oblune.test');
  await open(page, bridge, 'EditProfile');
  const answers = page.getByRole('button', { name: /^Delete / });
  await expect(answers).toHaveCount(5);
  await answers.first().click();
  const { x, y } = (await answers.first().boundingBox())!;
  // The second tap of a double tap falls on the next one, which moves up.
  await page.mouse.click(x + 9, y + 9);
  await expect(answers).toHaveCount(4);

  await press(page, 'Add Prompt');
  await page.getByText('First song of the morning').click();
  await expect(page.getByText('★ Trending')).toBeVisible();
  await page.getByPlaceholder('Search a song').fill('last train');
  const song = page.getByRole('link', { name: 'Last Train Home, Mira Sol' });
  await expect(page.getByText('★ Trending')).toBeHidden();
  await song.getByRole('button', { name: 'Play' }).click();
  await expect(song.getByRole('button', { name: 'Pause' })).toBeVisible();
  await song.click();
  // The second try finds the answer there.
  await control('next', { operation: 'AddPromptAnswer', answer: 'lose', times: 2 });
  await press(page, 'Save');
  await expect(page.getByRole('button', { name: 'Delete ☕ First song of the morning' })).toBeVisible();
  await expect(answers).toHaveCount(5);
});

test('a locked viewer is revealed once enough friends have joined', async ({ page, bridge, control }) => {
  await signIn(page, 'ravi@oblune.test');
  await open(page, bridge, 'Viewers');
  await expect(page.getByText('1532 people viewed your profile')).toBeVisible();
  await page.getByRole('button', { name: /^Viewed you, 9 times/ }).click();
  await expect(page.getByText('See who viewed your profile')).toBeVisible();
  await control('friend-joins', { handle: 'ravi.wav' });
  await bridge('pressBack');
  await expect(page.getByRole('button', { name: /^Celeste .*, 9 times/ })).toBeVisible();
});

test('a push closes a form that is being saved without a question', async ({ page, bridge, control }) => {
  await signIn(page, 'ravi@oblune.test');
  await allowNotifications(page, bridge);
  await open(page, bridge, 'EditProfile');
  await page.getByLabel('Bio').fill('On its way.');
  await control('next', { operation: 'UpdateProfile', answer: 'delay', milliseconds: 5000 });
  await save(page);
  const notice = { by: 'ines', text: '{name} has news', type: 'PROFILE_FOLLOW', screen: 'Feed_Landing' };
  await control('notify', { to: 'ravi.wav', ...notice });
  await page.getByRole('alert').getByText('=ines has news').click();
  await expect(page.getByLabel('Bio')).toBeHidden({ timeout: 3000 });
});
