import { EVERY_ROUTE } from '../everyRoute';
import { walk } from '../walk';

const EMAIL = 'ravi@oblune.test';
const NEW = { email: 'lena@oblune.test', password: 'a-good-one' };
const ARTISTS = ['Mira Sol', 'Low Tides', 'Tiger Pulse', 'Deep Larder', 'Square Biscuit'];

walk('somebody with open questions is led through them', { as: EMAIL }, async ({ phone, control }) => {
  await phone.find('tab', 'Feed');
  await control('onboarding', { email: EMAIL, steps: ['Educational', 'Status'] });
}).again(async ({ phone, control, step }) => {
  await step('what the app is', async () => {
    for (const lesson of ['Meet New Music Friends', 'Collect Lathmarks', 'Show Your Music Taste']) {
      await phone.find('heading', lesson);
      await phone.wait(100);
      await phone.press('button', 'Continue');
    }
  });
  await step('a status, and then the app', async () => {
    await phone.find('heading', 'Add a status');
    // Pages that have just come to rest take no taps.
    await phone.wait(100);
    await phone.press('button', 'Trade you a song');
    await control('onboarding', { email: EMAIL });
    await phone.press('button', 'Continue');
    await phone.find('tab', 'Feed');
  });
});

walk('a new person gets from the first question to the last, and into the app', async (walker) => {
  const { phone, control, records, step } = walker;
  const goOn = () => phone.press('button', 'Continue');
  const isOn = async (title: string, role = 'heading') => {
    await phone.find(role, title);
    // Pages that have just come to rest take no taps.
    await phone.wait(100);
  };

  await step('sign up with the code from the mail', async () => {
    await phone.press('button', 'Continue With Email');
    await phone.type('Email', NEW.email);
    await phone.type('Password', NEW.password);
    await goOn();
    await phone.see('Verify your email');
    const { code } = (await records('mails')).at(-1);
    await phone.type(/verification code/, code);
  });
  await step('who they are', async () => {
    await isOn('Introduce yourself');
    await phone.press('button', /^City/);
    await phone.type('City', 'Berl');
    await phone.press('button', /^Berlin/);
    await phone.press('button', 'Save');
    await goOn();
    await isOn('Tell us a bit more');
    await phone.press('button', /^Gender/);
    await phone.press('button', 'Female');
    await phone.press('button', /^Birthday/);
    await phone.press('button', 'OK');
    await goOn();
    await phone.press('button', 'Confirm');
    await isOn('Get your username');
    await phone.type('Username', 'lena.m');
    await phone.see('Username available');
    await control('next', { operation: 'UserOnboardingProfileUpsert', answer: 'delay', milliseconds: 2000 });
    await goOn();
    // What is typed now would be lost.
    const isLocked = () => !phone.hasKeyboard() && phone.all('textbox').length === 0;
    await phone.until('nothing more can be typed', isLocked, 1000);
  });
  await step('what the app is, and whose music they like', async () => {
    for (const lesson of ['Meet New Music Friends', 'Collect Lathmarks', 'Show Your Music Taste']) {
      await isOn(lesson);
      await goOn();
    }
    await isOn('Choose 5 artists you like');
    const search = /^Your artist choice/;
    await phone.type(search, 'Mira');
    await phone.press('button', 'Select');
    await phone.type(search, '');
    // The keyboard stays open: it takes no press for itself, and the last artist can be scrolled above it.
    await phone.press('button', 'Mira Sol, ✕');
    for (const artist of ARTISTS) await phone.press('button', artist);
    await phone.press('button', 'Cancel');
    await isOn("You're ready to go");
    await goOn();
    await isOn('Connect your streaming service');
    await phone.press('button', 'Skip');
  });
  await step('a picture, a prompt with a track, and a status', async () => {
    await isOn('📷 Add a pic', 'status');
    await phone.press('button', 'UPLOAD NOW');
    await phone.press('button', 'Choose from library');
    await phone.see('🔥🔥 Looking Good!');
    await goOn();
    await isOn('Show yourself with prompts');
    await phone.press('button', 'ADD PROMPT');
    await phone.press('button', '🎤 My karaoke crime');
    await phone.press('link', /^Diver/);
    await isOn('Show yourself with prompts');
    await goOn();
    await isOn('Add a status');
    await phone.press('button', 'Trade you a song');
    await goOn();
  });
  await step('notifications, a rating, and friends', async () => {
    await isOn('Stay in the loop');
    await phone.press('button', 'Allow');
    await isOn('Give us a rating');
    await goOn();
    await isOn('Invite 3 friends');
    for (let friend = 1; friend <= 3; friend++) {
      await phone.press('button', 'Select');
      await phone.until(`${friend} invited`, () => phone.all('button', 'Done').length === friend);
    }
    await phone.press('button', 'continue');
  });
  await step('whom they want to meet, and the first words', async () => {
    await isOn('What kind of friends?');
    await goOn();
    await isOn('Time to make Music Friends');
    await phone.press('button', /SAY HI/);
    await phone.press('radio', 'What’s on repeat?');
    await phone.press('button', /SAY HI/);
    await phone.find('tab', 'Feed');
  });
})
  .again(EVERY_ROUTE[0]!)
  .again(EVERY_ROUTE[1]!);
