import { later } from '../timers';
import { INSETS, SCALE, SCREEN } from '../views/layOut';
import { createDocument } from '../views/fabric';
import type { Device, NativeModule } from '../Device';

const ANDROID_15 = 35;

export const FRAME = { x: 0, y: 0, ...SCREEN };

const PIXELS = {
  width: SCREEN.width * SCALE,
  height: SCREEN.height * SCALE,
  scale: SCALE,
  fontScale: 1,
};

const answerNo = (done: (isEnabled: boolean) => void) => later(() => done(false));

const schemeOf = (url: string) => url.split(':')[0]!.toLowerCase();

/** What the system itself offers. */
export function createSystemModules(device: Device): Record<string, NativeModule> {
  const { world, timers, permissions } = device;
  const isOpened = (url: string) => !world.answers.unopened.has(schemeOf(url));
  return {
    PlatformConstants: {
      getConstants: () => ({
        isTesting: false,
        isDisableAnimations: false,
        reactNativeVersion: { major: 0, minor: 86, patch: 3, prerelease: null },
        Version: ANDROID_15,
        Release: '15',
        Serial: 'unknown',
        Fingerprint: 'fake',
        Model: 'Fake phone',
        Brand: 'fake',
        uiMode: 'normal',
      }),
    },
    SourceCode: { getConstants: () => ({ scriptURL: 'assets://index.android.bundle' }) },
    DeviceInfo: {
      getConstants: () => ({
        Dimensions: { windowPhysicalPixels: PIXELS, screenPhysicalPixels: PIXELS },
        isEdgeToEdge: true,
      }),
    },
    AppState: {
      getConstants: () => ({ initialAppState: 'active' }),
      getCurrentAppState: (done: (state: object) => void) =>
        later(() => done({ app_state: device.appState })),
    },
    ExceptionsManager: {
      reportException({ message, stack, isFatal }: any) {
        const places = stack?.slice(0, 8).map((frame: any) => `  ${frame.methodName}:${frame.lineNumber}`);
        if (isFatal) device.crash(message, places?.join('\n'));
        else world.errors.push(message);
      },
    },
    NativeMicrotasksCxx: { queueMicrotask },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (callback: (deadline: object) => void) =>
        timers.setTimeout(() => callback({ didTimeout: false, timeRemaining: () => 10 }), 20),
      cancelIdleCallback: timers.clearTimeout,
    },
    NativeReactNativeFeatureFlagsCxx: new Proxy({}, { get: () => () => null }),
    NativeDOMCxx: createDocument(device.fabric),
    StatusBarManager: {
      getConstants: () => ({ HEIGHT: INSETS.top, DEFAULT_BACKGROUND_COLOR: 0 }),
      setStyle() {},
    },
    Appearance: { getColorScheme: () => 'dark', setColorScheme() {} },
    I18nManager: {
      getConstants: () => ({ isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_GB' }),
    },
    AccessibilityInfo: {
      isReduceMotionEnabled: answerNo,
      isTouchExplorationEnabled: answerNo,
      isAccessibilityServiceEnabled: answerNo,
      isInvertColorsEnabled: answerNo,
      isGrayscaleEnabled: answerNo,
      isHighTextContrastEnabled: answerNo,
    },
    IntentAndroid: {
      getInitialURL: async () => device.startLink,
      // Other apps are hidden from one that doesn't say which links it opens.
      canOpenURL: async (url: string) => device.app.opens.includes(schemeOf(url)) && isOpened(url),
      async openURL(url: string) {
        if (!isOpened(url)) throw new Error(`Could not open URL '${url}': No Activity found`);
        world.opened.push(url);
      },
      openSettings: async () => void world.opened.push('settings'),
    },
    PermissionsAndroid: {
      checkPermission: async (name: string) => permissions.has(name),
      requestPermission: async (name: string) => (await permissions.ask([name]))[name],
      requestMultiplePermissions: permissions.ask,
    },
    ToastAndroid: {
      getConstants: () => ({ SHORT: 0, LONG: 1, TOP: 0, BOTTOM: 1, CENTER: 2 }),
      show: (text: string) => void world.toasts.push(text),
    },
    ImageLoader: {},
    DeviceEventManager: { invokeDefaultBackPressHandler: () => void world.opened.push('home screen') },
    SoundManager: { playTouchSound() {} },
  };
}
