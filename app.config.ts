import 'tsx/cjs';

import type { ExpoConfig } from 'expo/config';

import { buildSettings } from './settings';
import { version } from './package.json';

const settings = buildSettings(process.env.OBLUNE_ENVIRONMENT);

const linkHosts = [settings.baseReferDeeplinkDomain, settings.baseListenDeeplinkDomain].filter(Boolean);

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
  android: {
    package: settings.constants.APPS_FLYER_ANDROID_APP_ID,
    versionCode: 1,
    adaptiveIcon: { foregroundImage: './src/assets/images/adaptive_icon.png', backgroundColor: '#000000' },
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: linkHosts.map((host) => ({ scheme: 'https', host })),
      },
    ],
  },
  web: { bundler: 'metro', output: 'single', name: 'Oblune' },
  plugins: [
    [
      'expo-splash-screen',
      { backgroundColor: '#000000', image: './src/assets/images/splash.png', imageWidth: 96 },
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
    'expo-notifications',
    ['expo-camera', { recordAudioAndroid: false }],
    'expo-image-picker',
  ],
  experiments: { reactCompiler: true },
  extra: settings,
};

export default config;
