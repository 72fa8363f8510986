import { spawnSync } from 'node:child_process';
import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { diff, minVersion } from 'semver';

import { expo as expoSettings } from '../package.json';
import { findPermissions } from '../phone/machine/androidManifest';

/** What the app asks the system for, and why. The app store asks as well. */
const PERMISSIONS: Record<string, string> = {
  'android.permission.INTERNET': 'everything',
  'android.permission.ACCESS_NETWORK_STATE': 'tells that there is no connection',
  'android.permission.ACCESS_WIFI_STATE': 'tells what kind of connection there is',
  'android.permission.ACCESS_COARSE_LOCATION': 'the city of a profile',
  'android.permission.CAMERA': 'pictures for profiles and verification',
  'android.permission.READ_EXTERNAL_STORAGE': 'the gallery up to Android 12',
  'android.permission.WRITE_EXTERNAL_STORAGE': 'saving to the gallery up to Android 9',
  'android.permission.POST_NOTIFICATIONS': 'push messages',
  'android.permission.RECEIVE_BOOT_COMPLETED': 'push messages after the phone was restarted',
  'android.permission.WAKE_LOCK': 'push messages',
  'android.permission.VIBRATE': 'haptic feedback',
  'android.permission.MODIFY_AUDIO_SETTINGS': 'music',
  'android.permission.FOREGROUND_SERVICE': 'music in the background',
  'android.permission.FOREGROUND_SERVICE_MEDIA_PLAYBACK': 'music in the background',
  'com.google.android.gms.permission.AD_ID': 'attribution',
};

const environment = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };
const faults: string[] = [];

function expo(...args: string[]) {
  const { status, stdout, stderr } = spawnSync(process.execPath, ['node_modules/expo/bin/cli', ...args], {
    encoding: 'utf8',
    env: environment,
  });
  return { isGood: status === 0, stdout, output: stdout + stderr };
}

function checkProject() {
  const { isGood, output } = expo('prebuild', '--platform', 'android', '--no-install');
  if (!isGood) faults.push(`The native project can't be made:\n${output}`);
}

async function checkPermissions() {
  for (const [permission, by] of await findPermissions(process.cwd())) {
    if (!PERMISSIONS[permission]) {
      faults.push(
        `${by.join(' and ')} would ask for ${permission}: block it in app.config.ts, or say here what it is for.`,
      );
    }
  }
}

interface Outdated {
  packageName: string;
  actualVersion: string;
  expectedVersionOrRange: string;
}

/** A patch version that is still missing is no fault: the registry may not have it yet. */
function checkVersions() {
  const { stdout, output } = expo('install', '--check', '--json');
  if (!stdout.trim().startsWith('{')) return void faults.push(`The versions can't be checked:\n${output}`);
  const { dependencies }: { dependencies: Outdated[] } = JSON.parse(stdout);
  for (const { packageName, actualVersion, expectedVersionOrRange } of dependencies) {
    if (diff(actualVersion, minVersion(expectedVersionOrRange)!) !== 'patch')
      faults.push(`${packageName} is ${actualVersion}, and this Expo needs ${expectedVersionOrRange}`);
  }
}

/** Of what comes compiled, Gradle doesn't look at the patched sources by itself. */
function checkPatches() {
  for (const patch of readdirSync('patches')) {
    const name = patch.replace(/\+[^+]+$/, '').replace('+', '/');
    const outline = join(process.cwd(), 'node_modules', name, 'expo-module.config.json');
    const isCompiled = existsSync(outline) && require(outline).android?.publication;
    if (isCompiled && !expoSettings.autolinking.buildFromSource.includes(name))
      faults.push(`The patch of ${name} has no effect: name it under "buildFromSource" in package.json.`);
  }
}

/** Gradle bundles with `--reset-cache`, which empties each of the bundler's caches. */
function checkCaches() {
  const { cacheStores }: { cacheStores: object[] } = require('../metro.config');
  if (!cacheStores.every((store) => 'clear' in store))
    faults.push('A cache in metro.config.js has no `clear`.');
}

async function main() {
  checkCaches();
  checkPatches();
  checkProject();
  await checkPermissions();
  checkVersions();
  faults.forEach((fault) => console.error(fault));
  process.exitCode = faults.length > 0 ? 1 : 0;
}

void main();
