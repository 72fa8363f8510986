import { buildWeb } from './build.mjs';
import { ensurePackages } from './setup.mjs';

ensurePackages();
buildWeb(process.argv[2]);
