import { buildGallery, buildWeb, exportBundle } from './build.mjs';
import { ensureChromium, ensurePackages, run } from './setup.mjs';

const step = (name, action) => {
  const start = Date.now();
  console.log(`\n— ${name}`);
  action();
  console.log(`  ${((Date.now() - start) / 1000).toFixed(1)} s`);
};

ensurePackages();
const chromium = ensureChromium();

step('Types', () => run('npx', ['tsc', '--noEmit']));
step('Lint, floors, format', () => run('npm', ['run', '--silent', 'lint']));
step('Generated operations', () => run('npx', ['tsx', 'scripts/codegen.ts', '--check']));
step('Unit tests', () => run('npx', ['jest', '--silent']));
step('Web app', buildWeb);
step('Gallery', buildGallery);
step('Browser walks', () => run('npx', ['playwright', 'test'], { env: { CHROMIUM: chromium } }));
step('Android bundle', () => exportBundle('android', 'dist/android'));
