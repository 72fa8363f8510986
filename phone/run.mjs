import { buildAndroid } from '../scripts/build.mjs';
import { ensurePackages, run } from '../scripts/setup.mjs';

ensurePackages();
// While somebody works on the app, its bundler has the newest code at hand.
if (!process.env.OBLUNE_DEV_SERVER) buildAndroid();
run('node_modules/.bin/tsx', ['phone/main.ts', ...process.argv.slice(2)]);
