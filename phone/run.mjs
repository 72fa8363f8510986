import { buildAndroid } from '../scripts/build.mjs';
import { ensureChromium, ensurePackages, run } from '../scripts/setup.mjs';

await ensurePackages();
// While somebody works on the app, its bundler has the newest code at hand.
if (!process.env.OBLUNE_DEV_SERVER) buildAndroid();

const options = process.argv.slice(2);
const isPicture = /^[A-Z]/.test(options[0] ?? '');
run('tsx', ['phone/main.ts', ...options], {
  env: isPicture ? { CHROMIUM: await ensureChromium() } : {},
});
