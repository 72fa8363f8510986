import { getConfig } from 'expo/config';
import { mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

import { findPermissions } from './androidManifest';

const ROOT = resolve(__dirname, '../..');
const BUILT = join(ROOT, process.env.OBLUNE_PHONE || 'dist/phone', '_expo/static/js/android');

/** What the phone has to know about the installed app. */
export interface App {
  root: string;
  bundle: string;
  manifest: any;
  /** What the app may ask the system for. */
  permissions: string[];
  fonts: string[];
}

async function findBundle() {
  const server = process.env.OBLUNE_DEV_SERVER;
  if (!server) return join(BUILT, readdirSync(BUILT)[0]!);

  const answer = await fetch(`${server}/index.bundle?platform=android&dev=false&minify=false&lazy=false`);
  const text = await answer.text();
  if (!answer.ok) throw new Error(`The bundler can't build the Android app:\n${readReason(text)}`);
  const folder = mkdtempSync(join(tmpdir(), 'oblune-bundle-'));
  process.on('exit', () => rmSync(folder, { recursive: true }));
  const file = join(folder, 'index.android.bundle');
  writeFileSync(file, text);
  return file;
}

const readReason = (text: string) => {
  try {
    return JSON.parse(text).message;
  } catch {
    return text.slice(0, 1000);
  }
};

/** Read in the first process, because it loads a compiler. */
export async function describeApp(): Promise<App> {
  const read = (isPublicConfig: boolean) =>
    getConfig(ROOT, { isPublicConfig, skipSDKVersionRequirement: true }).exp;
  const [, fonts] = (read(false).plugins ?? []).find(([name]: any) => name === 'expo-font') as any;
  return {
    root: ROOT,
    bundle: await findBundle(),
    manifest: read(true),
    permissions: [...(await findPermissions(ROOT)).keys()],
    fonts: fonts.fonts.map((font: string) => resolve(ROOT, font)),
  };
}
