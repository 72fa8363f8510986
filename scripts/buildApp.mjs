import { buildWeb } from './build.mjs';
import { ensurePackages, stop } from './setup.mjs';

await ensurePackages();
const folder = process.argv[2] ?? 'dist/web';
try {
  buildWeb(folder);
} catch (error) {
  stop(error.message);
}
console.log(`The web app is in ${folder}.`);
