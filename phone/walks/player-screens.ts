import { listenTo } from '../listenTo';
import { walk } from '../walk';

const [HARBOUR_LIGHTS, PALMS] = [2001, 2005];

walk('the player and the details of a track', { as: 'ravi@oblune.test' }, async ({ phone, bridge, step }) => {
  const { hear } = listenTo(phone);
  await phone.find('tab', 'Feed');

  await step('next and previous lead through the queue', async () => {
    await bridge('playTracks', [HARBOUR_LIGHTS, PALMS], 0);
    await hear(HARBOUR_LIGHTS);
    await bridge('navigate', 'CurrentContextPlayer');
    await phone.press('button', 'Next');
    await hear(PALMS);
    await phone.see('Recorded with the windows open.');
    await phone.press('button', 'Previous');
    await hear(HARBOUR_LIGHTS);
  });
  await step('a tap on the first collector raises the sheet', async () => {
    await phone.press('button', /First Collector/);
    await phone.press('button', 'Show all: Reviews');
    await phone.see('nice but I was promised a ferry');
  });
  await step('back leads to the preview, then lowers the sheet, then closes the player', async () => {
    await phone.back();
    await phone.find('button', 'Show all: Reviews');
    await phone.back();
    await phone.find('button', 'Next');
    await phone.back();
    await phone.find('button', /^Harbour Lights/);
    await hear(HARBOUR_LIGHTS);
  });
});
