import { buildAndroid, buildGallery, buildWeb, compileAndroid } from './build.mjs';
import { ensureChromium, ensurePackages, run } from './setup.mjs';

const step = (name, action) => {
  const start = Date.now();
  console.log(`\n— ${name}`);
  action();
  console.log(`  ${((Date.now() - start) / 1000).toFixed(1)} s`);
};

// The walks use the development app, also in a release's shell.
process.env.OBLUNE_ENVIRONMENT = 'development';

await ensurePackages();
const chromium = await ensureChromium();

step('Licences', () => run('tsx', ['scripts/checkLicences.ts']));
step('Types', () => run('tsc', ['--noEmit']));
step('Lint, floors, format', () => run('npm run --silent lint', [], { shell: true }));
step('Generated operations', () => run('tsx', ['scripts/codegen.ts', '--check']));
step('Unit tests', () => run('jest', ['--silent']));
step('Android project, permissions, versions', () => run('tsx', ['scripts/checkAndroid.ts']));
step('Android app', buildAndroid);
step('Android bytecode', compileAndroid);
step('Android walks', () => run('tsx', ['phone/main.ts']));
step('Web app', buildWeb);
step('Gallery', buildGallery);
step('Browser walks', () => run('playwright', ['test'], { env: { CHROMIUM: chromium } }));
