import { spawn } from 'node:child_process';
import { join } from 'node:path';

import { ensurePackages } from './setup.mjs';

const BACKEND_PORT = 4100;

const sdk = process.env.ANDROID_HOME || process.env.ANDROID_SDK_ROOT;
const adb = sdk ? join(sdk, 'platform-tools', 'adb') : 'adb';

const launch = (command, args) => spawn(command, args, { stdio: 'inherit' });

await ensurePackages();

const isBackendUp = await fetch(`http://127.0.0.1:${BACKEND_PORT}`).then(
  () => true,
  () => false,
);
const backend = isBackendUp
  ? null
  : launch('node_modules/.bin/tsx', ['backend/main.ts', '--port', `${BACKEND_PORT}`]);

// What the backend serves at its own address, such as pictures and tracks, has to be reachable from the phone
// as well.
const bridge = launch(adb, ['wait-for-device', 'reverse', `tcp:${BACKEND_PORT}`, `tcp:${BACKEND_PORT}`]);
bridge.on('error', () => console.error('There is no adb: set ANDROID_HOME to the Android SDK.'));

const app = launch('npx', ['expo', 'run:android', ...process.argv.slice(2)]);
app.on('exit', (code) => {
  bridge.kill();
  backend?.kill();
  process.exitCode = code ?? 1;
});
