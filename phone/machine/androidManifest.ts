import { getPrebuildConfigAsync } from '@expo/prebuild-config';
import { compileModsAsync } from 'expo/config-plugins';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const PERMISSION = /<uses-permission(?:-sdk-23)?\s[^>]*android:name="([^"]+)"/g;

/** The packages whose native side becomes part of the app. */
function linkedPackages(root: string) {
  const { dependencies } = JSON.parse(readFileSync(join(root, 'package.json'), 'utf8'));
  return Object.keys(dependencies);
}

function readPermissions(root: string, name: string) {
  const file = join(root, 'node_modules', name, 'android/src/main/AndroidManifest.xml');
  if (!existsSync(file)) return [];
  return [...readFileSync(file, 'utf8').matchAll(PERMISSION)].map(([, permission]) => permission!);
}

/** What the finished app may ask for, and who wants it: its own manifest joined with those of its packages. */
export async function findPermissions(root: string) {
  const platforms = ['android' as const];
  const { exp } = await getPrebuildConfigAsync(root, { platforms });
  const config: any = await compileModsAsync(exp, {
    projectRoot: root,
    introspect: true,
    platforms,
    assertMissingModProviders: false,
  });
  const own: { $: Record<string, string> }[] =
    config._internal.modResults.android.manifest.manifest['uses-permission'];
  const isRemoved = ({ $ }: (typeof own)[number]) => $['tools:node'] === 'remove';
  const removed = new Set(own.filter(isRemoved).map(({ $ }) => $['android:name']));

  const wanted = new Map<string, string[]>();
  const add = (permission: string, by: string) => {
    if (!removed.has(permission)) wanted.set(permission, [...(wanted.get(permission) ?? []), by]);
  };
  own.forEach(({ $ }) => add($['android:name']!, 'the app'));
  linkedPackages(root).forEach((name) => readPermissions(root, name).forEach((one) => add(one, name)));
  return wanted;
}
