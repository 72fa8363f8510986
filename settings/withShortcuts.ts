import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import type { ExpoConfig } from 'expo/config';
import { AndroidConfig, withAndroidManifest, withDangerousMod, withStringsXml } from 'expo/config-plugins';

interface Shortcut {
  id: string;
  label: string;
}

const labelName = ({ id }: Shortcut) => `shortcut_${id.replaceAll('-', '_')}`;

const render = (shortcut: Shortcut, applicationId = '') => `
  <shortcut
    android:shortcutId="${shortcut.id}"
    android:enabled="true"
    android:icon="@mipmap/ic_launcher"
    android:shortcutShortLabel="@string/${labelName(shortcut)}">
    <intent
      android:action="android.intent.action.VIEW"
      android:targetPackage="${applicationId}"
      android:targetClass="${applicationId}.MainActivity"
      android:data="oblune://shortcut/${shortcut.id}" />
  </shortcut>`;

/** The entries that a long press on the app's icon offers. Each reaches the app as a link. */
export function withShortcuts(config: ExpoConfig, shortcuts: Shortcut[]): ExpoConfig {
  const withLabels = withStringsXml(config, (step) => {
    const labels = shortcuts.map((shortcut) =>
      AndroidConfig.Resources.buildResourceItem({ name: labelName(shortcut), value: shortcut.label }),
    );
    step.modResults = AndroidConfig.Strings.setStringItem(labels, step.modResults);
    return step;
  });

  const withEntry = withAndroidManifest(withLabels, (step) => {
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(step.modResults);
    const entry = { 'android:name': 'android.app.shortcuts', 'android:resource': '@xml/shortcuts' };
    Object.assign(activity, { 'meta-data': [{ $: entry }] });
    return step;
  });

  return withDangerousMod(withEntry, [
    'android',
    (step) => {
      const folder = join(step.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      const entries = shortcuts.map((shortcut) => render(shortcut, config.android?.package)).join('');
      mkdirSync(folder, { recursive: true });
      writeFileSync(
        join(folder, 'shortcuts.xml'),
        `<shortcuts xmlns:android="http://schemas.android.com/apk/res/android">${entries}\n</shortcuts>\n`,
      );
      return step;
    },
  ]);
}
