import { execFile, spawn } from 'node:child_process';
import { join } from 'node:path';

import { ensurePackages, startOf } from './setup.mjs';

const BACKEND_PORT = 4100;

const sdk = process.env.ANDROID_HOME || process.env.ANDROID_SDK_ROOT;
const adb = sdk ? join(sdk, 'platform-tools', 'adb') : 'adb';

const launch = (command, args) => spawn(...startOf(command, args), { stdio: 'inherit' });

await ensurePackages();

const isBackendUp = await fetch(`http://127.0.0.1:${BACKEND_PORT}`).then(
  () => true,
  () => false,
);
const backend = isBackendUp ? null : launch('tsx', ['backend/main.ts', '--port', `${BACKEND_PORT}`]);

// What the backend serves at its own address, such as pictures and tracks, has to be reachable from each phone
// as well, also from one that is connected later or anew.
const port = `tcp:${BACKEND_PORT}`;
const lead = () =>
  execFile(adb, ['devices'], (_error, list) => {
    for (const [, phone] of list.matchAll(/^(.+)\tdevice$/gm))
      execFile(adb, ['-s', phone, 'reverse', port, port]);
  });
// At once, so that Expo finds adb's server running: of two that start it in the same moment, one fails.
lead().on('error', () => console.error('There is no adb: set ANDROID_HOME to the Android SDK.'));
const bridge = setInterval(lead, 2000);

const app = launch('expo', ['run:android', ...process.argv.slice(2)]);
app.on('exit', (code) => {
  clearInterval(bridge);
  backend?.kill();
  process.exitCode = code ?? 1;
});
