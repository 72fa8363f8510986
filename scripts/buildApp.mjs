import { buildWeb } from './build.mjs';
import { ensurePackages } from './setup.mjs';

await ensurePackages();
const folder = process.argv[2] ?? 'dist/web';
buildWeb(folder);
console.log(`The web app is in ${folder}.`);
