import { createHash, randomFillSync, randomUUID } from 'node:crypto';

import type { Device } from '../Device';
import { later } from '../timers';
import { INSETS } from '../views/layOut';
import type { NativeModule } from './objects';

const LOCALE = {
  languageTag: 'en-GB',
  languageCode: 'en',
  regionCode: 'GB',
  textDirection: 'ltr',
  currencyCode: 'GBP',
  decimalSeparator: '.',
  digitGroupingSeparator: ',',
  measurementSystem: 'metric',
  temperatureUnit: 'celsius',
};

const CALENDAR = { calendar: 'gregory', timeZone: 'Europe/London', uses24hourClock: true, firstWeekday: 2 };

const SIGNAL_MS = 500;

const NO_UPDATE = {
  isUpdateAvailable: false,
  isUpdatePending: false,
  isRestarting: false,
  isChecking: false,
  isDownloading: false,
  restartCount: 0,
  sequenceNumber: 0,
  downloadProgress: 0,
};

/** What the app knows of itself and of the phone, and the system's own screens. */
export function createSystem(device: Device) {
  const { app, world, network, permissions, tell, timers, cover, hasUpdate } = device;
  const { manifest } = app;

  const networkState = () => ({
    type: network.isOnline ? 'WIFI' : 'NONE',
    isConnected: network.isOnline,
    isInternetReachable: network.isOnline,
  });

  /** Goes to the page in the browser, and comes back with the address that it leads to. */
  const browse = (url: string) =>
    cover(async () => {
      const back = await world.answers.page(url);
      if (back) tell('url', { url: back });
    });

  const refuseUpdates = async () => {
    throw new Error('Not supported when expo-updates is not enabled');
  };
  const hideSplash = () => void (world.hasSplash = false);

  return {
    modules: {
      ExponentConstants: {
        executionEnvironment: 'bare',
        appOwnership: null,
        manifest: JSON.stringify(manifest),
        sessionId: randomUUID(),
        statusBarHeight: INSETS.top,
        isDevice: true,
        platform: { android: {} },
      },
      ExpoApplication: {
        applicationId: manifest.android.package,
        applicationName: manifest.name,
        nativeApplicationVersion: manifest.version,
        nativeBuildVersion: String(manifest.android.versionCode),
        androidId: 'fake-android-id',
      },
      ExpoLocalization: { getLocales: () => [LOCALE], getCalendars: () => [CALENDAR] },
      ExpoNetwork: {
        getNetworkStateAsync: async () => networkState(),
      },
      ExpoSecureStore: {
        getValueWithKeySync: (key: string) => world.secrets.get(key) ?? null,
        setValueWithKeySync: (value: string, key: string) => void world.secrets.set(key, value),
        getValueWithKeyAsync: async (key: string) => world.secrets.get(key) ?? null,
        setValueWithKeyAsync: async (value: string, key: string) => void world.secrets.set(key, value),
        deleteValueWithKeyAsync: async (key: string) => void world.secrets.delete(key),
      },
      ExpoCrypto: {
        randomUUID,
        getRandomValues: (array: Uint8Array) => randomFillSync(array),
        digestStringAsync: async (
          algorithm: string,
          text: string,
          options?: { encoding?: 'hex' | 'base64' },
        ) =>
          createHash(algorithm.replace('-', ''))
            .update(text)
            .digest(options?.encoding ?? 'hex'),
      },
      ExpoSplashScreen: {
        preventAutoHideAsync: async () => true,
        hide: hideSplash,
        hideAsync: async () => hideSplash(),
      },
      ExpoUpdates: {
        isEnabled: hasUpdate,
        isEmbeddedLaunch: true,
        isUsingEmbeddedAssets: true,
        updateId: '',
        channel: '',
        runtimeVersion: manifest.version,
        checkAutomatically: 'ON_LOAD',
        launchDuration: 0,
        isEmergencyLaunch: false,
        emergencyLaunchReason: null,
        initialContext: { ...NO_UPDATE, isUpdateAvailable: hasUpdate, isUpdatePending: hasUpdate },
        reload: async () => void world.opened.push('the app anew'),
        checkForUpdateAsync: refuseUpdates,
        fetchUpdateAsync: refuseUpdates,
      },
      ExpoWebBrowser: {
        async openBrowserAsync(url: string) {
          world.opened.push(url);
          later(() => void browse(url));
          return { type: 'opened' };
        },
      },
      ExpoMailComposer: {
        isAvailableAsync: async () => true,
        async composeAsync({ recipients }: { recipients?: string[] }) {
          if (world.answers.unopened.has('mailto')) throw new Error('Index -1 out of bounds for length 0');
          await cover(() => world.opened.push(`mailto:${recipients?.join() ?? ''}`));
          return { status: 'sent' };
        },
      },
      ExpoClipboard: { setStringAsync: async () => true },
      ExpoStoreReview: {
        isAvailableAsync: async () => true,
        requestReview: async () => void world.opened.push('review'),
      },
      ExpoLocation: {
        getForegroundPermissionsAsync: () => permissions.get('location'),
        requestForegroundPermissionsAsync: () => permissions.request('location'),
        hasServicesEnabledAsync: async () => true,
        async getCurrentPositionAsync() {
          permissions.demand('location');
          if (!world.answers.place)
            throw new Error('Location request failed due to unsatisfied device settings');
          const { latitude, longitude } = world.answers.place;
          return { coords: { latitude, longitude, accuracy: 3000 }, timestamp: Date.now(), mocked: false };
        },
        reverseGeocodeAsync: async () => (world.answers.place ? [world.answers.place] : []),
      },
      ObluneShareSheet: {
        open: (message: object) =>
          cover(() => {
            world.shared.push(message);
            return world.answers.shareApp;
          }),
        async send(message: { app?: string; action?: string; texts?: Record<string, string> }) {
          if (world.answers.unopened.has(message.app ?? ''))
            throw Object.assign(new Error('Call to function has been rejected'), { code: 'ERR_APP_MISSING' });
          // That app only tells the person that it takes no stories from one that doesn't name itself.
          if (message.action?.endsWith('.ADD_TO_STORY') && !Object.values(message.texts ?? {})[0]) return;
          world.shared.push(message);
        },
      },
      ObluneSnapchat: {
        openPreview: async (_clientId: string, _appName: string, picture: string) =>
          void world.shared.push({ app: 'com.snapchat.android', picture }),
        openCamera: async (_clientId: string, _appName: string, sticker: string) =>
          void world.shared.push({ app: 'com.snapchat.android', sticker }),
      },
      ExpoHaptics: {
        impactAsync: async () => {},
        notificationAsync: async () => {},
        selectionAsync: async () => {},
        performHapticsAsync: async () => {},
      },
      ExpoImage: { prefetch: async () => true },
      ExpoVideo: { setVideoCacheSizeAsync: async () => {} },
      ExponentAccelerometer: { setUpdateInterval() {}, isAvailableAsync: async () => true },
      ExpoAsset: { downloadAsync: async (uri: string) => uri },
    },
    /** What happens from outside. */
    connect(modules: Record<string, NativeModule>) {
      // The strength of the signal changes all the time.
      timers.setInterval(() => modules.ExpoNetwork!.emit('onNetworkStateChanged', networkState()), SIGNAL_MS);
      world.setOnline = (isOnline) => {
        network.isOnline = isOnline;
        if (!isOnline) world.dropSockets();
        modules.ExpoNetwork!.emit('onNetworkStateChanged', networkState());
      };
    },
  };
}
