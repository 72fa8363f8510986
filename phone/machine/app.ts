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
  /** Schemes of the links whose apps it may see. */
  opens: string[];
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
  const plugins = new Map((read(false).plugins ?? []).filter(Array.isArray) as [string, any][]);
  const { intent: opened } = plugins.get('expo-build-properties').android.manifestQueries;
  return {
    root: ROOT,
    bundle: await findBundle(),
    manifest: read(true),
    permissions: [...(await findPermissions(ROOT)).keys()],
    opens: ['https', 'mailto', ...opened.map(({ data }: any) => data.scheme)],
    fonts: plugins.get('expo-font').fonts.map((font: string) => resolve(ROOT, font)),
  };
}
