// Runs before anything is installed, so it uses nothing but Node itself.
import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, readdirSync, readFileSync, rmSync, statSync } from 'node:fs';
import { createServer } from 'node:net';
import { delimiter, join, resolve } from 'node:path';
import process from 'node:process';

/** One line that says what is wrong and what to do, and a non-zero exit. */
export function stop(message) {
  console.error(message);
  process.exit(1);
}

const PROGRAMS = {
  expo: 'expo/bin/cli',
  jest: 'jest/bin/jest.js',
  'patch-package': 'patch-package/index.js',
  playwright: '@playwright/test/cli.js',
  tsc: 'typescript/bin/tsc',
  tsx: 'tsx/dist/cli.mjs',
};

/** For `spawn`: Node runs the packages' programs itself, since on Windows those in node_modules/.bin need a shell. */
export const startOf = (command, args) =>
  PROGRAMS[command]
    ? [process.execPath, [resolve('node_modules', PROGRAMS[command]), ...args]]
    : [command, args];

export function run(command, args, { env, ...options } = {}) {
  const result = spawnSync(...startOf(command, args), {
    stdio: 'inherit',
    env: { ...process.env, ...env },
    ...options,
  });
  if (result.status !== 0) process.exit(result.status ?? 1);
}

export const DEFAULT_PORT = 4100;

/** The free port that was asked for; 0 stands for any. */
export async function findPort() {
  const place = process.argv.indexOf('--port');
  const text = place < 0 ? (process.env.PORT ?? String(DEFAULT_PORT)) : process.argv[place + 1];
  const port = /^\d+$/.test(text ?? '') ? Number(text) : NaN;
  if (!(port <= 65_535)) stop('The port has to be a number from 0 to 65535: npm start -- --port 4200');

  const trial = createServer().listen(port, '127.0.0.1');
  await once(trial, 'listening').catch(({ code, message }) =>
    stop(
      code === 'EADDRINUSE'
        ? `Port ${port} is in use. Stop what runs there, or choose another: npm start -- --port 4200`
        : message,
    ),
  );
  trial.close();
  await once(trial, 'close');
  return port;
}

const packagesIn = (lock) => (existsSync(lock) ? JSON.parse(readFileSync(lock, 'utf8')).packages : {});

/** npm writes this file at the end of an installation. */
const INSTALLED = 'node_modules/.package-lock.json';

/** Whether each patch was there already when the packages were installed, and none has gone since. */
function arePatchesInstalled() {
  const installedAt = statSync(INSTALLED).mtimeMs;
  return ['', ...readdirSync('patches')].every(
    (name) => statSync(join('patches', name)).mtimeMs < installedAt,
  );
}

/** Many have npm run no install scripts, and the patches are one. What is patched already stays as it is. */
function applyPatches() {
  const { status, stdout } = spawnSync(...startOf('patch-package', ['--error-on-fail']), {
    encoding: 'utf8',
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  // Its errors are there, too.
  if (status !== 0) stop(stdout);
}

export async function ensurePackages() {
  // Expo's settings are read with packages that come as modules alone.
  if (!process.features.require_module) {
    stop(
      `Oblune needs Node 20.19+ or 22.12+, and this is ${process.version}. Install it from nodejs.org and try again.`,
    );
  }

  const wanted = packagesIn('package-lock.json');
  // Some packages are only for other systems.
  const folders = Object.keys(wanted).filter((folder) => folder && !wanted[folder].optional);
  const installed = packagesIn(INSTALLED);
  const areCurrent = folders.every((folder) => installed[folder]?.version === wanted[folder].version);
  if (areCurrent && arePatchesInstalled()) return applyPatches();

  console.log('Installing the packages…');
  const progress = setInterval(() => {
    const there = folders.filter((folder) => existsSync(join(folder, 'package.json')));
    console.log(`  ${there.length} of ${folders.length} packages`);
  }, 10_000);
  // On Windows, npm is a shell's script.
  const npm = spawn('npm ci --no-audit --no-fund --loglevel=error', {
    shell: true,
    stdio: ['ignore', 'ignore', 'pipe'],
  });
  let stderr = '';
  npm.stderr.on('data', (text) => (stderr += text));
  const [status] = await once(npm, 'close');
  clearInterval(progress);
  if (status === 0) return applyPatches();
  // It is there also when a patch doesn't apply, and the next start would go on without that.
  rmSync(INSTALLED, { force: true });
  if (/ENOTFOUND|EAI_AGAIN|ECONNREFUSED|ETIMEDOUT|ENETUNREACH/.test(stderr)) {
    stop('The packages could not be fetched: no network. Connect (or set npm’s registry) and try again.');
  }
  stop(`The packages could not be installed:\n${stderr}`);
}

/** For the browser walks: the Chromium that is set, one that is there, or else a new one. */
export async function ensureChromium() {
  const setting = process.env.CHROMIUM;
  if (setting && !existsSync(setting)) stop(`CHROMIUM is set to ${setting}, and there is no such file.`);
  const found = setting || (await findChromium());
  if (found) return found;

  console.log('Installing Chromium…');
  installChromium();
  return (
    (await findChromium()) ??
    stop(
      'The browser walks need a Chromium that starts: install one, or set CHROMIUM to the path of a Chromium or Chrome. ' +
        'If one was just downloaded, “sudo npx playwright install-deps chromium” adds the libraries that it lacks.',
    )
  );
}

/** On macOS and Windows browsers aren't on the PATH. */
const USUAL_BROWSERS = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  'C:/Program Files/Google/Chrome/Application/chrome.exe',
  'C:/Program Files (x86)/Microsoft/Edge/Application/msedge.exe',
];

/** It has to start: Ubuntu's may only say where to get it, or refuse to be driven. */
async function findChromium() {
  // Only there once the packages are installed.
  const { chromium } = await import('@playwright/test');
  const folders = (process.env.PATH ?? '').split(delimiter);
  const onPath = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'].flatMap((name) =>
    folders.map((folder) => join(folder, name)),
  );
  const there = [...onPath, ...USUAL_BROWSERS, chromium.executablePath()].filter((path) => existsSync(path));
  for (const executablePath of there) {
    const browser = await chromium.launch({ executablePath }).catch(() => null);
    await browser?.close();
    if (browser) return executablePath;
  }
}

function installChromium() {
  const isRoot = process.getuid?.() === 0;
  const isDebian =
    existsSync('/etc/os-release') && /^ID=debian$/m.test(readFileSync('/etc/os-release', 'utf8'));
  if (isRoot && isDebian) {
    spawnSync('apt-get', ['update', '-qq'], { stdio: 'ignore' });
    // Without the font emoji are empty boxes.
    spawnSync('apt-get', ['install', '-y', '-qq', 'chromium', 'fonts-noto-color-emoji'], { stdio: 'ignore' });
  } else {
    const options = isRoot ? ['--no-shell', '--with-deps'] : ['--no-shell'];
    spawnSync(...startOf('playwright', ['install', 'chromium', ...options]), { stdio: 'inherit' });
  }
}
