import { ensureChromium, ensurePackages, run } from '../scripts/setup.mjs';
import { buildWeb } from '../scripts/build.mjs';

ensurePackages();
const chromium = ensureChromium();
buildWeb();
run('npx', ['tsx', 'bench/measure.ts'], { env: { CHROMIUM: chromium } });
