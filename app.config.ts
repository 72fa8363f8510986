import 'tsx/cjs';

import { relative, resolve } from 'node:path';

import type { ExpoConfig } from 'expo/config';

import { buildSettings } from './settings';
import { withAttribution } from './settings/withAttribution';
import { withDarkSystem } from './settings/withDarkSystem';
import { withEnvironment } from './settings/withEnvironment';
import { withFreshLinks } from './settings/withFreshLinks';
import { withRoomForChecks } from './settings/withRoomForChecks';
import { withShortcuts } from './settings/withShortcuts';
import { withWholeTexts } from './settings/withWholeTexts';
import { version } from './package.json';

const {
  DATADOG_API_KEY,
  OBLUNE_ENVIRONMENT,
  OBLUNE_GOOGLE_SERVICES_FILE,
  OBLUNE_UPDATES_URL,
  OBLUNE_UPDATES_CERTIFICATE,
} = process.env;
const settings = buildSettings();

/** The settings may give a domain as a full URL. */
const toHost = (domain: string) => domain.replace(/^(https?:)?\/\//, '').replace(/\/.*$/, '');

const linkHosts = [settings.baseReferDeeplinkDomain, settings.baseListenDeeplinkDomain]
  .map(toHost)
  .filter(Boolean);

const appLinks = (hosts: string[]) => ({
  action: 'VIEW',
  autoVerify: true,
  category: ['BROWSABLE', 'DEFAULT'],
  data: hosts.map((host) => ({ scheme: 'https', host })),
});

/** Android hides other apps from one that doesn't say which links it opens. */
const opened = (scheme: string) => ({ action: 'VIEW', data: { scheme } });

/**
 * Both or neither: without the file the project can't be generated, and without the second plugin the app
 * crashes at launch.
 */
const firebasePlugins = OBLUNE_GOOGLE_SERVICES_FILE
  ? ['@react-native-firebase/app', '@react-native-firebase/crashlytics']
  : [];

/** Sends the source maps along with each build, so that monitoring shows readable stack traces. */
const sourceMapPlugins = DATADOG_API_KEY ? ['expo-datadog'] : [];

const updates: ExpoConfig['updates'] = OBLUNE_UPDATES_CERTIFICATE
  ? {
      url: OBLUNE_UPDATES_URL,
      // Expo only takes a path from here.
      codeSigningCertificate: relative(__dirname, resolve(__dirname, OBLUNE_UPDATES_CERTIFICATE)),
      codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
    }
  : { enabled: false };

const config: ExpoConfig = {
  name: 'Oblune',
  slug: 'oblune',
  scheme: 'oblune',
  version,
  orientation: 'portrait',
  userInterfaceStyle: 'dark',
  backgroundColor: '#000000',
  icon: './src/assets/images/app_icon.png',
  platforms: ['android', 'web'],
  // New code must only reach builds whose native part it was made for.
  runtimeVersion: { policy: 'appVersion' },
  updates,
  android: {
    package: settings.constants.APPS_FLYER_ANDROID_APP_ID,
    versionCode: settings.versionCode,
    // Everything that matters is on the server, and a restored copy would lack its sign-in.
    allowBackup: false,
    adaptiveIcon: {
      foregroundImage: './src/assets/images/adaptive_icon.png',
      monochromeImage: './src/assets/images/adaptive_icon.png',
      backgroundColor: '#000000',
    },
    // Push messages, remote configuration and crash reports come and go through Google's service.
    googleServicesFile: OBLUNE_GOOGLE_SERVICES_FILE,
    permissions: ['android.permission.ACCESS_COARSE_LOCATION'],
    // Permissions that packages ask for and the app doesn't use.
    blockedPermissions: [
      'android.permission.ACCESS_FINE_LOCATION',
      'android.permission.ACTIVITY_RECOGNITION',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
    intentFilters: linkHosts.length > 0 ? [appLinks(linkHosts)] : undefined,
  },
  web: {
    bundler: 'metro',
    output: 'single',
    name: 'Oblune',
    favicon: './src/assets/images/app_icon.png',
  },
  plugins: [
    [
      'expo-build-properties',
      {
        android: {
          // The local backend has no certificate.
          usesCleartextTraffic: settings.isDEV,
          manifestQueries: { intent: ['http', 'spotify'].map(opened) },
          // More than one package may bring each of them.
          packagingOptions: {
            pickFirst: ['**/libNitroModules.so', '**/libmmkv.so', '**/libworklets.so'],
          },
        },
      },
    ],
    [
      'expo-splash-screen',
      // The logo in it is as large as the one with which the app continues.
      { backgroundColor: '#000000', image: './src/assets/images/splash.png', imageWidth: 204 },
    ],
    'expo-secure-store',
    [
      'expo-font',
      {
        fonts: [
          './node_modules/@expo-google-fonts/bricolage-grotesque/400Regular/BricolageGrotesque_400Regular.ttf',
          './node_modules/@expo-google-fonts/bricolage-grotesque/700Bold/BricolageGrotesque_700Bold.ttf',
          './node_modules/@expo-google-fonts/bricolage-grotesque/800ExtraBold/BricolageGrotesque_800ExtraBold.ttf',
          './node_modules/@expo-google-fonts/unbounded/900Black/Unbounded_900Black.ttf',
          './src/assets/fonts/ObluneMono-Book.ttf',
        ],
      },
    ],
    ['expo-audio', { recordAudioAndroid: false }],
    'expo-video',
    'expo-localization',
    [
      'expo-notifications',
      {
        icon: './src/assets/images/notification_icon.png',
        color: '#4257FF',
        defaultChannel: 'default',
      },
    ],
    ['expo-camera', { recordAudioAndroid: false }],
    ['expo-image-picker', { microphonePermission: false }],
    ['expo-media-library', { granularPermissions: [] }],
    ...firebasePlugins,
    ...sourceMapPlugins,
  ],
  experiments: { reactCompiler: true },
  extra: settings,
};

export default withShortcuts(
  withRoomForChecks(
    withWholeTexts(
      withDarkSystem(withFreshLinks(withAttribution(withEnvironment(config, OBLUNE_ENVIRONMENT)))),
    ),
  ),
  [
    { id: 'submit-feedback', label: 'Send Feedback' },
    { id: 'notification-preferences', label: 'Notifications' },
  ],
);
