import { existsSync, readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

import { run } from './setup.mjs';

const SOURCES = [
  'src',
  'settings',
  'index.ts',
  'app.config.ts',
  'metro.config.js',
  'babel.config.js',
  'package-lock.json',
];

const OFFLINE = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };

const newest = (path) =>
  statSync(path).isDirectory()
    ? Math.max(0, ...readdirSync(path).map((name) => newest(join(path, name))))
    : statSync(path).mtimeMs;

/** Builds the web app into dist/web, unless it is newer than all its sources. */
export function buildWeb() {
  const built = existsSync('dist/web/index.html') ? statSync('dist/web/index.html').mtimeMs : 0;
  if (built > Math.max(...SOURCES.map(newest))) return;

  console.log('Building the app…');
  exportBundle('web');
}

export function exportBundle(platform) {
  run('npx', ['expo', 'export', '--platform', platform, '--output-dir', `dist/${platform}`], {
    env: OFFLINE,
    stdio: ['ignore', 'ignore', 'inherit'],
  });
}
