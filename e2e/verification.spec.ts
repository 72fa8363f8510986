import type { Page } from '@playwright/test';

import { expect, signIn, test } from './support/test';

const UNVERIFIED = 'noor@oblune.test';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const photos = (page: Page) => page.getByRole('radio');

/** Opens the flow as a feature does that needs a verified user; `window.went` counts how often that went on. */
async function start(page: Page) {
  await expect(page.getByRole('tab', { name: 'Feed' })).toBeVisible();
  await page.evaluate(() => {
    const { oblune } = window as any;
    const went: unknown[] = ((window as any).went = []);
    const params = { onSuccess: (result: unknown) => went.push(result) };
    oblune.navigate('Verification', { screen: 'GetStarted', params });
  });
}

const readWent = (page: Page) => page.evaluate(() => (window as any).went);

async function takeSelfie(page: Page) {
  await press(page, 'Get Started');
  await press(page, 'Continue');
  const camera = page.getByLabel('Front camera');
  await expect.poll(() => camera.evaluate((video: HTMLVideoElement) => video.videoWidth)).toBeGreaterThan(0);
  await press(page, 'Take Photo');
  // The selfie has taken the camera's place, and is on its way.
  await expect(camera).toBeHidden();
}

test('a refused selfie can be retaken, and what waited for it continues once', async ({
  page,
  control,
  bridge,
}) => {
  const { pictures } = await control('pictures', {
    of: 'noor',
    files: ['photos/08-good-dog.svg', 'portraits/10-noor.svg', 'photos/07-after-the-club.svg'],
  });
  await control('selfie-failures', { reasons: ['NotSamePerson'] });
  await signIn(page, UNVERIFIED);
  await bridge('setPermission', 'camera', 'granted');
  await start(page);

  await takeSelfie(page);
  await expect(page.getByText('Finalising')).toBeVisible();
  await expect(page.getByText('Selfie Doesn’t Match Profile Photos')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Contact Us' })).toBeHidden();
  await bridge('pressBack');
  await press(page, 'Try again');

  await press(page, 'Get Started');
  await expect(photos(page).nth(0)).toBeDisabled();
  await expect(photos(page).nth(1)).toBeChecked();
  await photos(page).nth(2).click();
  await expect(photos(page).nth(2)).toBeChecked();
  await bridge('pressBack');
  await takeSelfie(page);

  await expect(page.getByText('Account\nverified')).toBeVisible();
  await expect(page.getByText('Account\nverified')).toBeHidden();
  await expect(page.getByRole('heading', { name: 'Verify your age' })).toBeHidden();
  expect(await readWent(page)).toEqual([{ verifiedPictureUrl: pictures[1] }]);
});

test('a first message goes out by itself once whoever wrote it is verified', async ({
  page,
  control,
  bridge,
}) => {
  await control('pictures', { of: 'noor', files: ['portraits/10-noor.svg'] });
  await signIn(page, UNVERIFIED);
  await expect(page.getByRole('tab', { name: 'Feed' })).toBeVisible();
  await bridge('setPermission', 'camera', 'granted');
  await bridge('navigate', 'NewMessage', { profileId: 1002, name: 'Ines', avatarColourMix: 1 });
  await page.getByPlaceholder('Say something...').fill('Hello there');
  await press(page, 'Send');
  await takeSelfie(page);
  await expect(page.getByRole('article', { name: 'Hello there' })).toBeVisible();
  await expect(page.getByPlaceholder('Say something...').last()).toHaveValue('');
});

test('whoever is verified on another phone is asked for no selfie any more once the app is open again', async ({
  page,
  control,
  bridge,
}) => {
  const { pictures } = await control('pictures', { of: 'noor', files: ['portraits/10-noor.svg'] });
  await signIn(page, UNVERIFIED);
  await expect(page.getByRole('tab', { name: 'Feed' })).toBeVisible();
  await bridge('navigate', 'NewMessage', { profileId: 1002, name: 'Ines', avatarColourMix: 1 });
  await page.getByPlaceholder('Say something...').fill('Hello there');
  await press(page, 'Send');
  await press(page, 'Get Started');
  const query = 'mutation ($input: VerifyIdentityInput!) { verifyIdentity(input: $input) { isVerified } }';
  const input = { profileId: 1010, selfieImage: 'data:image/jpeg;base64,/9j/', profilePhotoUrl: pictures[0] };
  await control('as', { handle: 'noor', query, variables: { input } });
  await bridge('setForeground', false);
  await bridge('setForeground', true);
  await expect(page.getByRole('article', { name: 'Hello there' })).toBeVisible();
});

test('what the backend shows to verified users only comes after the check', async ({
  page,
  control,
  bridge,
}) => {
  await signIn(page, UNVERIFIED);
  await bridge('setPermission', 'camera', 'granted');
  const error = { extensions: { obluneError: 'ChatRoomError', obluneCode: 'UNVERIFIED_PROFILE' } };
  // The list asks four times at once, and once more before it gives up.
  await control('next', { operation: 'GetPaginatedProfileMessage', answer: 'fail', times: 8, error });
  await page.getByRole('button', { name: 'Notifications' }).click();

  await takeSelfie(page);
  await expect(page.getByRole('heading', { name: 'New', exact: true })).toBeVisible();
});

test('after the last attempt the way leads out or to support', async ({ page, control, bridge }) => {
  await control('selfie-failures', { reasons: ['AgeMismatch'] });
  await control('failed-attempts', { of: 'noor', count: 2 });
  await signIn(page, UNVERIFIED);
  await bridge('setPermission', 'camera', 'granted');
  await start(page);

  await takeSelfie(page);
  await expect(page.getByText('Age Check Didn’t Pass')).toBeVisible();
  await press(page, 'Contact Us');
  await expect(page.getByText('Subject: ID Verification Support =noor')).toBeVisible();
  await press(page, 'Cancel');

  await press(page, 'Try again');
  await takeSelfie(page);
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await press(page, 'Close');
  await expect(page.getByRole('tab', { name: 'Feed' })).toBeVisible();
  expect(await readWent(page)).toEqual([]);
});

test('a photo that can’t be uploaded leaves the others, and a new one is judged', async ({
  page,
  control,
  bridge,
}) => {
  await signIn(page, UNVERIFIED);
  await start(page);
  await press(page, 'Get Started');
  await expect(photos(page)).toHaveCount(1);

  const portrait = `/media?url=${encodeURIComponent(`${new URL(page.url()).origin}/files/portraits/11-mateo.svg`)}`;
  const addPhoto = async () => {
    await bridge('pickPicture', portrait);
    await press(page, 'Add a photo');
    await press(page, 'Choose from library');
  };
  await control('next', { operation: '/files/uploads', answer: 'fail', times: 3 });
  await addPhoto();
  await expect(page.getByText('Couldn’t upload your photo')).toBeVisible();
  await expect(photos(page)).toHaveCount(1);

  await control('next', { operation: 'UpdateProfilePictures', answer: 'fail' });
  await addPhoto();
  await expect(page.getByText('Something went wrong, please try again')).toBeVisible();
  await expect(photos(page)).toHaveCount(1);

  await control('picture-verdict', { warningReason: 'MULTIPLE_PEOPLE' });
  await addPhoto();
  await expect(photos(page)).toHaveCount(2);
  await expect(photos(page).nth(1)).toBeDisabled();
  await expect(page.getByText('Have a solo shot?')).toBeVisible();
});

test('without the camera’s permission there is a way to the settings', async ({ page, bridge }) => {
  await signIn(page, UNVERIFIED);
  await bridge('setPermission', 'camera', 'denied');
  await start(page);
  await press(page, 'Get Started');
  await press(page, 'Continue');
  await expect(page.getByText('You need to grant access to your camera')).toBeVisible();
  await press(page, 'Cancel');
  await expect(page.getByLabel('Front camera')).toBeHidden();

  await press(page, 'Turn on camera');
  await press(page, 'OK');
  await press(page, 'Camera: off');
  await press(page, 'Back to Oblune');
  await expect(page.getByRole('button', { name: 'Take Photo' })).toBeVisible();

  await bridge('breakCamera', true);
  await press(page, 'Take Photo');
  await expect(page.getByText('Something went wrong')).toBeVisible();
});

test('a verdict that comes after the user has left disturbs nothing', async ({ page, control, bridge }) => {
  await signIn(page, UNVERIFIED);
  await bridge('setPermission', 'camera', 'granted');
  await start(page);
  await control('next', { operation: 'VerifyIdentity', answer: 'delay', milliseconds: 6000 });
  await takeSelfie(page);
  // The notice stays for a moment only, and may come at any of the next steps.
  const notice = page.getByText('Account\nverified').waitFor({ timeout: 30_000 });
  await bridge('pressBack');
  await bridge('pressBack');
  await bridge('pressBack');
  await page.getByRole('button', { name: 'Notifications' }).click();

  await notice;
  await expect(page.getByRole('heading', { name: 'Notifications' })).toBeVisible();
  expect(await readWent(page)).toEqual([]);
});
