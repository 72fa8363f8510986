import type { Device, NativeModule } from '../Device';
import { later } from '../timers';

const BACKEND = 'http://127.0.0.1:4100';
const FIREBASE_APP = '[DEFAULT]';

type Answer = (value: unknown) => void;

/** The native side of the outside services' own libraries: it takes what they document, and remembers it. */
export function createOutsideServices({
  app,
  world,
  network,
  tell,
  cover,
}: Device): Record<string, NativeModule> {
  const hasGoogleFile = Boolean(app.manifest.extra.constants.GOOGLE_WEB_API_CLIENT_ID);

  /** As React Native does, refuses a call with too few or too many arguments. */
  const listen = (module: string, members: NativeModule): NativeModule =>
    Object.fromEntries(
      Object.entries(members).map(([call, answer]) => [
        call,
        (...args: unknown[]) => {
          if (args.length !== answer.length) {
            throw new Error(`${module}.${call} takes ${answer.length} arguments, not ${args.length}`);
          }
          if (call !== 'getConstants') world.reported.push({ to: module, call, args });
          return answer(...args);
        },
      ]),
    );
  const emit = (event: string, body: object) => tell(`rnfb_${event}`, { ...body, appName: FIREBASE_APP });

  /** All that the app can notice is how many arguments it takes. */
  const takes = (count: number) => Object.defineProperty(async () => {}, 'length', { value: count });

  let defaults: Record<string, string> = {};
  const describe = (values: Record<string, string>, source: string) =>
    Object.fromEntries(Object.entries(values).map(([key, value]) => [key, { value, source }]));
  const readConfiguration = async () => {
    const { body } = await network.request(`${BACKEND}/services/remote-config`);
    const { values } = JSON.parse(String(body));
    return {
      result: true,
      constants: {
        lastFetchStatus: 'success',
        lastFetchTime: Date.now(),
        values: { ...describe(defaults, 'default'), ...describe(values, 'remote') },
      },
    };
  };
  world.changeFlags = (updatedKeys) => emit('on_config_updated', { resultType: 'success', updatedKeys });

  world.findLink = (found) => tell('onDeepLinking', JSON.stringify({ type: 'onDeepLinking', ...found }));

  return {
    NativeRNFBTurboApp: listen('Firebase', {
      getConstants: () => ({
        NATIVE_FIREBASE_APPS: hasGoogleFile ? [{ appConfig: { name: FIREBASE_APP }, options: {} }] : [],
        FIREBASE_RAW_JSON: '{}',
      }),
      eventsNotifyReady: takes(1),
      eventsAddListener: takes(1),
      eventsRemoveListener: takes(2),
    }),
    NativeRNFBTurboConfig: listen('RemoteConfig', {
      getConstants: () => ({}),
      setDefaults: async (_app: string, next: Record<string, string>) => {
        defaults = next;
        return { result: null, constants: { values: describe(defaults, 'default') } };
      },
      setConfigSettings: async (_app: string, _settings: object) => ({ constants: {} }),
      fetchAndActivate: (_app: string) => readConfiguration(),
      activate: (_app: string) => readConfiguration(),
      ensureInitialized: async (_app: string) => ({ constants: {} }),
      onConfigUpdated: takes(1),
      removeConfigUpdateRegistration: takes(1),
    }),
    NativeRNFBTurboCrashlytics: listen('Crashlytics', {
      getConstants: () => ({
        isCrashlyticsCollectionEnabled: true,
        isErrorGenerationOnJSCrashEnabled: true,
        isCrashlyticsJavascriptExceptionHandlerChainingEnabled: true,
      }),
      setUserId: takes(1),
      setAttributes: takes(1),
    }),
    DdSdk: listen('Datadog', {
      initialize: takes(1),
      setUserInfo: takes(1),
      clearUserInfo: takes(0),
      addAttributes: takes(1),
      sendTelemetryLog: takes(3),
      telemetryDebug: takes(1),
      telemetryError: takes(3),
    }),
    DdRum: listen('Datadog', {
      startView: takes(4),
      addTiming: takes(1),
      addAction: takes(5),
      addError: takes(6),
      startResource: takes(5),
      stopResource: takes(6),
      getCurrentSessionId: async () => 'session',
    }),
    DdLogs: listen('Datadog', {
      debug: takes(2),
      info: takes(2),
      warn: takes(2),
      error: takes(2),
      debugWithError: takes(5),
      infoWithError: takes(5),
      warnWithError: takes(5),
      errorWithError: takes(5),
    }),
    RNAppsFlyer: listen('AppsFlyer', {
      setOneLinkCustomDomains: (_domains: string[], succeed: Answer, _fail: Answer) =>
        later(() => succeed('Success')),
      initSdkWithPromise: async (_options: object) => 'Success',
      getAppsFlyerUID: (answer: (error: null, id: string) => void) =>
        later(() => answer(null, 'attribution-phone')),
      performOnAppAttribution: (link: string, _succeed: Answer, _fail: Answer) =>
        world.findLink({ deepLinkStatus: 'FOUND', isDeferred: false, data: { link } }),
      setAppInviteOneLinkID: takes(2),
      generateInviteLink: ({ brandDomain }: { brandDomain: string }, succeed: Answer, _fail: Answer) =>
        later(() => succeed(`https://${brandDomain}/short`)),
    }),
    AppLovinMAX: listen('AppLovin', {
      // Each event's constant is its name here.
      getConstants: () => new Proxy({}, { get: (_constants, name) => name }),
      initialize: async (_version: string, _key: string) => ({ countryCode: 'GB' }),
      setTermsAndPrivacyPolicyFlowEnabled: takes(1),
      setPrivacyPolicyUrl: takes(1),
      setCreativeDebuggerEnabled: takes(1),
      hasUserConsent: async () => true,
      setHasUserConsent: takes(1),
      hasSupportedCmp: async () => false,
      loadRewardedAd: (adUnitId: string) => tell('ON_REWARDED_AD_LOADED_EVENT', { adUnitId }),
      isRewardedAdReady: async (_adUnitId: string) => true,
      showRewardedAd: (adUnitId: string, _placement?: string, _data?: string) =>
        void cover(() => {
          for (const event of ['DISPLAYED', 'RECEIVED_REWARD', 'HIDDEN']) {
            tell(`ON_REWARDED_AD_${event}_EVENT`, { adUnitId });
          }
        }),
    }),
    RNGoogleSignin: listen('Google', {
      getConstants: () => ({
        SIGN_IN_CANCELLED: '12501',
        IN_PROGRESS: 'ASYNC_OP_IN_PROGRESS',
        PLAY_SERVICES_NOT_AVAILABLE: 'PLAY_SERVICES_NOT_AVAILABLE',
        SIGN_IN_REQUIRED: '4',
      }),
      configure: takes(1),
      playServicesAvailable: async (_showsDialog: boolean) => true,
      signIn: async (_options: object) => {
        const email = world.answers.googleAccount;
        // Its accounts are a screen of their own.
        await cover(() => {});
        if (!email) throw Object.assign(new Error('Sign in action cancelled'), { code: '12501' });
        const page = `${BACKEND}/services/sign-in/google?redirect_uri=oblune://google&email=${email}`;
        const { headers } = await network.request(page);
        const [, back] = headers.find(([name]) => name.toLowerCase() === 'location')!;
        return { idToken: /id_token=([^&]+)/.exec(back)![1], user: { email } };
      },
      signOut: async () => null,
    }),
    PluginSessionReplayReactNative: listen('SessionReplay', {
      setup: takes(9),
      getSessionId: async () => 0,
      setSessionId: takes(1),
      getSessionReplayProperties: async () => ({ '[Amplitude] Session Replay ID': 'phone/1' }),
      teardown: takes(0),
    }),
  };
}
