import { execFile } from 'node:child_process';
import { cpSync, mkdirSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join, resolve } from 'node:path';
import { promisify } from 'node:util';

import { buildSettings } from './index';
import { NEEDED } from './production';

const ROOT = resolve(__dirname, '..');
const folders: string[] = [];

// `npm test` may run where a release's own settings are exported.
Object.keys(process.env)
  .filter((name) => /^(OBLUNE|DATADOG)_/.test(name))
  .forEach((name) => delete process.env[name]);

const RELEASE = {
  OBLUNE_ENVIRONMENT: 'production',
  ...Object.fromEntries(NEEDED.map((variable) => [variable, 'https://example.com'])),
};

const GOOGLE_SERVICES = {
  project_info: { project_number: '1', project_id: 'oblune' },
  client: [
    {
      client_info: {
        mobilesdk_app_id: '1:1:android:1',
        android_client_info: { package_name: 'app.oblune' },
      },
      api_key: [{ current_key: 'key' }],
    },
  ],
};

/** Makes the native project in a folder of its own, as `npm run android` does. */
async function makeProject(environment: Record<string, string> = {}) {
  const folder = mkdtempSync(join(tmpdir(), 'oblune-android-'));
  folders.push(folder);
  for (const name of ['package.json', 'app.config.ts', 'tsconfig.json', 'settings'])
    cpSync(join(ROOT, name), join(folder, name), { recursive: true });
  mkdirSync(join(folder, 'src'));
  // Windows lets everybody make only this kind of link.
  for (const name of ['src/assets', 'node_modules'])
    symlinkSync(join(ROOT, name), join(folder, name), 'junction');
  writeFileSync(join(folder, 'google-services.json'), JSON.stringify(GOOGLE_SERVICES));

  const expo = join(ROOT, 'node_modules/expo/bin/cli');
  await promisify(execFile)(process.execPath, [expo, 'prebuild', '--platform', 'android', '--no-install'], {
    cwd: folder,
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1', ...environment },
  });
  const read = (file: string) => readFileSync(join(folder, 'android', file), 'utf8');
  return {
    gradle: read('build.gradle') + read('app/build.gradle'),
    manifest: read('app/src/main/AndroidManifest.xml'),
    activity: read('app/src/main/java/app/oblune/MainActivity.kt'),
    application: read('app/src/main/java/app/oblune/MainApplication.kt'),
  };
}

afterAll(() => folders.forEach((folder) => rmSync(folder, { recursive: true, force: true })));

test('without keys the app builds, without the services that need a file', async () => {
  const { gradle, manifest, activity, application } = await makeProject(RELEASE);
  expect(gradle).not.toMatch(/google-services|crashlytics|datadog/);
  expect(gradle).toContain("(System.getenv('OBLUNE_ENVIRONMENT') ?: 'development') != 'production'");
  expect(manifest).toContain('android:usesCleartextTraffic="false"');
  // Other packages' manifests have these as well, and Gradle stops at the difference; each has to exist here.
  const rules = ['android:dataExtractionRules', 'android:fullBackupContent'];
  expect(manifest).toContain(`tools:replace="android:allowBackup,${rules.join()}"`);
  rules.forEach((rule) => expect(manifest).toContain(`${rule}="@xml/`));
  expect(activity).toMatch(/^import android\.content\.Intent$/m);
  expect(activity).toMatch(
    /onNewIntent\(intent: Intent\) \{\s*super\.onNewIntent\(intent\)\s*setIntent\(intent\)\s*if \(reactDelegate == null\) \{\s*\S+\.ExpoNotificationLifecycleListener\(\)\.onNewIntent\(intent\)/,
  );
  // What reads the start's link does so while the screen is created, when the one before it has to have ended.
  expect(activity).toMatch(
    /onCreate\(.*\) \{\s*if \(savedInstanceState != null .*LAUNCHED_FROM_HISTORY.*\) \{\s*setIntent\(Intent\([\s\S]*latest\.get\(\)\?\.reactDelegate\?\.onHostDestroy\(\)[\s\S]*super\.onCreate\(/,
  );
  expect(activity).toContain('oblune://shortcut/submit-feedback');
  expect(application).toMatch(/super\.onCreate\(\)\s*\S+setDefaultNightMode\(/);
}, 180_000);

const certificate = join(mkdtempSync(join(tmpdir(), 'oblune-certificate-')), 'certificate.pem');
folders.push(dirname(certificate));
writeFileSync(certificate, '-----BEGIN CERTIFICATE-----');

test.each([
  ['a key', '-----BEGIN RSA PRIVATE KEY-----'],
  ['a certificate with its key', '-----BEGIN CERTIFICATE-----\n-----BEGIN PRIVATE KEY-----'],
  ['anything else', '{}'],
])('%s is refused as the certificate of updates', (_case, content) => {
  const file = join(dirname(certificate), 'other.pem');
  writeFileSync(file, content);
  const updates = { OBLUNE_UPDATES_URL: 'https://example.com', OBLUNE_UPDATES_CERTIFICATE: file };
  expect(() => buildSettings({ ...RELEASE, ...updates })).toThrow('OBLUNE_UPDATES_CERTIFICATE');
});

test('with Google’s file and keys, their build steps are there, and updates have to be signed', async () => {
  const { gradle, manifest } = await makeProject({
    ...RELEASE,
    OBLUNE_GOOGLE_SERVICES_FILE: './google-services.json',
    DATADOG_API_KEY: 'key',
    OBLUNE_UPDATES_URL: 'https://updates.oblune.test',
    OBLUNE_UPDATES_CERTIFICATE: certificate,
  });
  for (const plugin of ['com.google.gms.google-services', 'com.google.firebase.crashlytics'])
    expect(gradle).toContain(`apply plugin: '${plugin}'`);
  expect(gradle).toContain('datadog-sourcemaps.gradle');
  expect(manifest).toContain('expo.modules.updates.CODE_SIGNING_CERTIFICATE');
}, 180_000);
