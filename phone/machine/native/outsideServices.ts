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

  const done = async () => {};
  const log = async (_message: string, _context: object) => {};
  const logError = async (
    _message: string,
    _kind: string,
    _error: string,
    _stack: string,
    _context: object,
  ) => {};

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
      eventsNotifyReady: (_isReady: boolean) => {},
      eventsAddListener: (_event: string) => {},
      eventsRemoveListener: (_event: string, _all: boolean) => {},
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
      onConfigUpdated: (_app: string) => {},
      removeConfigUpdateRegistration: (_app: string) => {},
    }),
    NativeRNFBTurboCrashlytics: listen('Crashlytics', {
      getConstants: () => ({
        isCrashlyticsCollectionEnabled: true,
        isErrorGenerationOnJSCrashEnabled: true,
        isCrashlyticsJavascriptExceptionHandlerChainingEnabled: true,
      }),
      setUserId: async (_id: string) => {},
      setAttributes: async (_attributes: object) => {},
    }),
    DdSdk: listen('Datadog', {
      initialize: async (_configuration: object) => {},
      setUserInfo: async (_user: object) => {},
      clearUserInfo: done,
      addAttributes: async (_attributes: object) => {},
      sendTelemetryLog: async (_message: string, _attributes: object, _configuration: object) => {},
      telemetryDebug: async (_message: string) => {},
      telemetryError: async (_message: string, _stack: string, _kind: string) => {},
    }),
    DdRum: listen('Datadog', {
      startView: async (_key: string, _name: string, _context: object, _time: number) => {},
      addTiming: async (_name: string) => {},
      addAction: async (_type: string, _name: string, _touch: object, _context: object, _time: number) => {},
      addError: async (
        _message: string,
        _source: string,
        _stack: string,
        _context: object,
        _time: number,
        _fingerprint: string,
      ) => {},
      startResource: async (
        _key: string,
        _method: string,
        _url: string,
        _context: object,
        _time: number,
      ) => {},
      stopResource: async (
        _key: string,
        _status: number,
        _kind: string,
        _size: number,
        _context: object,
        _time: number,
      ) => {},
      getCurrentSessionId: async () => 'session',
    }),
    DdLogs: listen('Datadog', {
      debug: log,
      info: log,
      warn: log,
      error: log,
      debugWithError: logError,
      infoWithError: logError,
      warnWithError: logError,
      errorWithError: logError,
    }),
    RNAppsFlyer: {
      ...listen('AppsFlyer', {
        setOneLinkCustomDomains: (_domains: string[], succeed: Answer, _fail: Answer) =>
          later(() => succeed('Success')),
        initSdkWithPromise: async (_options: object) => 'Success',
        getAppsFlyerUID: (answer: (error: null, id: string) => void) =>
          later(() => answer(null, 'attribution-phone')),
        performOnAppAttribution: (link: string, _succeed: Answer, _fail: Answer) =>
          world.findLink({ deepLinkStatus: 'FOUND', isDeferred: false, data: { link } }),
        setAppInviteOneLinkID: (_id: string, _answer: Answer) => {},
        generateInviteLink: ({ brandDomain }: { brandDomain: string }, succeed: Answer, _fail: Answer) =>
          later(() => succeed(`https://${brandDomain}/short`)),
      }),
    },
    AppLovinMAX: listen('AppLovin', {
      // Each event's constant is its name here.
      getConstants: () => new Proxy({}, { get: (_constants, name) => name }),
      initialize: async (_version: string, _key: string) => ({ countryCode: 'GB' }),
      setTermsAndPrivacyPolicyFlowEnabled: (_isEnabled: boolean) => {},
      setPrivacyPolicyUrl: (_url: string) => {},
      setCreativeDebuggerEnabled: (_isEnabled: boolean) => {},
      hasUserConsent: async () => true,
      setHasUserConsent: (_isGiven: boolean) => {},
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
      configure: async (_options: object) => {},
      playServicesAvailable: async (_showsDialog: boolean) => true,
      signIn: async (_options: object) => {
        const email = world.answers.googleAccount;
        if (!email) throw Object.assign(new Error('Sign in action cancelled'), { code: '12501' });
        const page = `${BACKEND}/services/sign-in/google?redirect_uri=oblune://google&email=${email}`;
        const { headers } = await network.request(page);
        const [, back] = headers.find(([name]) => name.toLowerCase() === 'location')!;
        return { idToken: /id_token=([^&]+)/.exec(back)![1], user: { email } };
      },
      signOut: async () => null,
    }),
    PluginSessionReplayReactNative: listen('SessionReplay', {
      setup: (
        _apiKey: string,
        _deviceId: string,
        _sessionId: number,
        _zone: string,
        _sampleRate: number,
        _hasRemoteConfig: boolean,
        _logLevel: number,
        _startsItself: boolean,
        _maskLevel: string,
      ) => {},
      getSessionId: async () => 0,
      setSessionId: (_sessionId: number) => {},
      getSessionReplayProperties: async () => ({ '[Amplitude] Session Replay ID': 'phone/1' }),
      teardown: () => {},
    }),
  };
}
