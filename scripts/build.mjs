import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join, resolve } from 'node:path';

import { run } from './setup.mjs';

const SOURCES = [
  'src',
  'public',
  'settings',
  'index.ts',
  'app.config.ts',
  'metro.config.js',
  'babel.config.js',
  'package-lock.json',
];

const OFFLINE = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };

/** Otherwise a module evaluates its default imports at once, used or not. */
const LAZY_IMPORTS = { EXPO_UNSTABLE_LIVE_BINDINGS: 'false' };

const newest = (path) =>
  statSync(path).isDirectory()
    ? Math.max(0, ...readdirSync(path).map((name) => newest(join(path, name))))
    : statSync(path).mtimeMs;

const builtAt = (file) => (existsSync(file) ? statSync(file).mtimeMs : 0);

/** Tells builds apart that were made with other settings or as another version: no date in SOURCES shows either. */
function describeSettings() {
  // Only there once the packages are installed.
  const tsx = createRequire(import.meta.url)('tsx/cjs/api');
  const settings = tsx.require('../settings', import.meta.url).buildSettings();
  const what = JSON.stringify([settings, process.env.OBLUNE_ROOT_COMPONENT]);
  return `<!-- ${createHash('sha256').update(what).digest('hex')} -->`;
}

/** Another run may be reading the last build, or writing its own; and one that fails leaves the last as it was. */
function replace(folder, make) {
  const isFree = !existsSync(folder) || readdirSync(folder).length === 0;
  // The project itself, perhaps, or what lies beside it.
  if (!isFree && !existsSync(join(folder, 'metadata.json')))
    throw new Error(`${folder} isn’t an earlier build, and would be deleted.`);
  const made = `${resolve(folder)}-${process.pid}`;
  make(made);
  for (let triesLeft = 100; ; triesLeft--) {
    try {
      rmSync(folder, { recursive: true, force: true });
      return renameSync(made, folder);
    } catch (error) {
      if (!triesLeft) throw error;
      // Windows refuses it while a virus scanner reads the files.
      Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, 100);
    }
  }
}

/** Builds the web app, unless it is newer than all its sources, and has the same settings. */
export function buildWeb(folder = 'dist/web') {
  const page = `${folder}/index.html`;
  const settings = describeSettings();
  const isNew = builtAt(page) > Math.max(...SOURCES.map(newest));
  if (isNew && readFileSync(page, 'utf8').endsWith(settings)) return;
  console.log('Building the app…');
  replace(folder, (made) => {
    exportBundle('web', made);
    writeFileSync(`${made}/index.html`, settings, { flag: 'a' });
  });
}

/** The page that shows every component, built as the app is. */
export function buildGallery() {
  if (builtAt('dist/gallery/index.html') > Math.max(...[...SOURCES, 'e2e/gallery'].map(newest))) return;
  exportBundle('web', 'dist/gallery', { OBLUNE_ROOT_COMPONENT: 'e2e/gallery/Gallery.tsx' });
}

/** The Android app as it is before it becomes bytecode, for a phone without a device. */
export function buildAndroid() {
  if (builtAt('dist/phone/metadata.json') > Math.max(...SOURCES.map(newest))) return;
  console.log('Building the Android app…');
  replace('dist/phone', (made) => exportBundle('android', made, {}, '.', '--no-minify', '--no-bytecode'));
}

/** Proves that the phone's script engine accepts the app, by compiling it to bytecode. */
export function compileAndroid() {
  const folder = 'dist/phone/_expo/static/js/android';
  const { arch, platform } = process;
  if (platform === 'linux' && arch !== 'x64')
    return console.log('  left out: no compiler for this processor');
  const system = { darwin: 'osx-bin', win32: 'win64-bin' }[platform] ?? 'linux64-bin';
  const compiler = `node_modules/hermes-compiler/hermesc/${system}/hermesc`;
  const [bundle] = readdirSync(folder);
  run(compiler, ['-emit-binary', '-O0', '-w', '-out', 'dist/phone/app.hbc', join(folder, bundle)]);
}

/** The code that later parts share would otherwise be loaded, and waited for, before the app starts. */
function loadSharedCodeLater(page) {
  const html = readFileSync(page, 'utf8');
  const later = html.replace(
    /<script src="([^"]*\/__common-[^"]*)" defer><\/script>/,
    '<link rel="prefetch" as="script" href="$1" data-shared-code>',
  );
  writeFileSync(page, later);
}

/**
 * Browsers compile a function when it is first called: a screen's, just when somebody has tapped to open it. This has
 * them do so while they load it. The start and the packages, of which the app uses little, are better off without.
 */
function compileScreensAhead(folder) {
  for (const name of readdirSync(folder)) {
    if (/^(index|__)/.test(name)) continue;
    const file = join(folder, name);
    writeFileSync(file, `//# allFunctionsCalledOnLoad\n${readFileSync(file, 'utf8')}`);
  }
}

export function exportBundle(platform, folder, env = {}, project = '.', ...options) {
  run('expo', ['export', '--platform', platform, '--output-dir', folder, ...options], {
    env: { ...OFFLINE, ...(platform === 'web' && LAZY_IMPORTS), ...env },
    cwd: project,
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  if (platform !== 'web') return;
  const site = resolve(project, folder);
  loadSharedCodeLater(join(site, 'index.html'));
  compileScreensAhead(join(site, '_expo/static/js/web'));
}
