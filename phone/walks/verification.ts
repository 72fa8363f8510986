import { walk } from '../walk';

const UNVERIFIED = 'noor@oblune.test';

walk(
  'a photo from the gallery and a selfie verify somebody',
  { as: UNVERIFIED },
  async ({ phone, bridge, step }) => {
    await phone.find('tab', 'Feed');
    await bridge('navigate', 'Verification', { screen: 'GetStarted', params: {} });
    await phone.press('button', 'Get Started');
    await step('another photo', async () => {
      await phone.press('button', 'Add a photo');
      await phone.press('button', 'Choose from library');
      await phone.until('two photos', () => phone.all('radio').length === 2);
    });
    await step('a camera that another app holds', async () => {
      phone.answers.isCameraBusy = true;
      await phone.press('button', 'Continue');
      await phone.press('button', 'Take Photo');
      await phone.press('button', 'Try again');
      phone.answers.isCameraBusy = false;
    });
    await step('the selfie', async () => {
      await phone.press('button', 'Get Started');
      await phone.press('button', 'Continue');
      await phone.press('button', 'Take Photo');
      await phone.see('verified');
      await phone.find('tab', 'Feed');
    });
  },
);

walk('without the camera there is a way to the settings', { as: UNVERIFIED }, async ({ phone, bridge }) => {
  phone.answers.refused.add('camera');
  await phone.find('tab', 'Feed');
  await bridge('navigate', 'Verification', { screen: 'GetStarted', params: {} });
  await phone.press('button', 'Get Started');
  await phone.press('button', 'Continue');
  await phone.see('You need to grant access to your camera');
});
