import { buildWeb, exportBundle } from '../scripts/build.mjs';
import { ensureChromium, ensurePackages, run } from '../scripts/setup.mjs';

// A release's shell names another, or none.
process.env.OBLUNE_ENVIRONMENT = 'development';

await ensurePackages();
const chromium = await ensureChromium();

buildWeb(process.env.OBLUNE_WEB);
exportBundle('web', 'dist/rows', { OBLUNE_ROOT_COMPONENT: 'bench/Rows.tsx' });
exportBundle('web', '../../dist/empty', {}, 'bench/empty');
run('tsx', ['bench/measure.ts', ...process.argv.slice(2)], { env: { CHROMIUM: chromium } });
