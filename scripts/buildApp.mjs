import { buildWeb } from './build.mjs';
import { ensurePackages } from './setup.mjs';

await ensurePackages();
buildWeb(process.argv[2]);
