import { buildSettings } from './index';
import { fromEnvironment, NEEDED } from './production';

const needed = Object.fromEntries(NEEDED.map((variable) => [variable, 'https://example.com']));

test('a release only needs its keys: common values are known, and what has no key is off', () => {
  const { constants, services, versionCode } = fromEnvironment('production', needed);
  expect(versionCode).toBe(1);
  expect(constants).toMatchObject({ ENVIRONMENT: 'prod', DATADOG_ENABLED: false, AMPLITUDE_API_KEY: '' });
  expect(services).toMatchObject({
    amplitudeUrl: 'https://api2.amplitude.com/2/httpapi',
    remoteConfigUrl: '',
  });
  expect(JSON.stringify({ constants, services })).not.toMatch(/local-|\.test|127\.0\.0\.1/);
});

test('a release sets each value by its name', () => {
  const { constants, services, ...extras } = fromEnvironment('staging', {
    ...needed,
    OBLUNE_API_HOST: 'https://api.example.com',
    OBLUNE_OPTIMIZED_MEDIA_BASE_URL: 'https://media.example.com/?size=any&url',
    OBLUNE_DATADOG_CLIENT_TOKEN: 'token',
    OBLUNE_DATADOG_APPLICATION_ID: 'application',
    OBLUNE_DATADOG_FIRST_PARTY_HOSTS: 'api.example.com, staging.example.com',
    OBLUNE_SPOTIFY_PLAYER_URL: 'https://player.example.com',
    OBLUNE_APP_LOVIN_ANDROID_INTERSTITIAL_AD_UNIT_ID: 'interstitial',
    OBLUNE_APP_ID: 'com.example.newOblune_2',
    OBLUNE_REPEATS_CHANGES: 'true',
    OBLUNE_VERSION_CODE: '12',
  });
  expect(constants).toMatchObject({
    ENVIRONMENT: 'staging',
    OBLUNE_API_HOST: 'https://api.example.com',
    DATADOG_ENV: 'staging',
    DATADOG_ENABLED: true,
    APPS_FLYER_ANDROID_APP_ID: 'com.example.newOblune_2',
  });
  expect(services.DATADOG_FIRST_PARTY_HOSTS).toEqual(['api.example.com', 'staging.example.com']);
  expect(services.spotifyPlayerUrl).toBe('https://player.example.com');
  expect(extras).toMatchObject({
    appLovinAndroidInterstitialAdUnitId: 'interstitial',
    repeatsChanges: true,
    versionCode: 12,
  });
});

test.each([
  ['OBLUNE_VERSION_CODE', '1.2', 'a whole number from 1 to 2100000000'],
  ['OBLUNE_VERSION_CODE', '0', 'a whole number from 1 to 2100000000'],
  ['OBLUNE_VERSION_CODE', '-3', 'a whole number from 1 to 2100000000'],
  ['OBLUNE_VERSION_CODE', '2100000001', 'a whole number from 1 to 2100000000'],
  ['OBLUNE_APP_ID', 'Oblune', 'like com.example.oblune'],
  ['OBLUNE_APP_ID', 'com.acme-music.oblune', 'like com.example.oblune'],
  ['OBLUNE_APP_ID', 'com.new.oblune', 'like com.example.oblune'],
  ['OBLUNE_APP_ID', 'com.when.oblune', 'like com.example.oblune'],
  ['OBLUNE_REPEATS_CHANGES', 'TRUE', 'true or false'],
  ['OBLUNE_GOOGLE_SERVICES_FILE', './no-such-file.json', 'the path of an existing file'],
  ['OBLUNE_GOOGLE_SERVICES_FILE', './settings', 'the path of an existing file'],
  ['OBLUNE_API_HOST', 'api.example.com', 'an address that begins with https://, without a space'],
  [
    'OBLUNE_API_HOST',
    'http://localhost.example.com',
    'an address that begins with https://, without a space',
  ],
  ['OBLUNE_STORE_PAGE_HOST', 'play.google.com', 'an address that begins with https://, without a space'],
  ['OBLUNE_API_HOST', 'https://example.com /api', 'an address that begins with https://, without a space'],
  ['OBLUNE_CHAT_URL', 'wss://chat.example.com', 'an address that begins with https://, without a space'],
  ['OBLUNE_API_HOST', 'https://api.example.com/', 'an address without a slash at its end'],
  [
    'OBLUNE_OPTIMIZED_MEDIA_BASE_URL',
    'https://example.com/media',
    'an address that ends in a parameter’s name',
  ],
  [
    'OBLUNE_OPTIMIZED_MEDIA_BASE_URL',
    'https://example.com/?url=',
    'an address that ends in a parameter’s name',
  ],
])('a release is refused with %s="%s"', (variable, text, form) => {
  expect(() => fromEnvironment('production', { ...needed, [variable]: text })).toThrow(
    `${variable} is "${text}", and has to be ${form}`,
  );
});

test('a release names all that it lacks', () => {
  const { OBLUNE_API_HOST, ...others } = needed;
  expect(() => fromEnvironment('production', { ...others, OBLUNE_CHAT_URL: '' })).toThrow(
    'A release needs OBLUNE_API_HOST, OBLUNE_CHAT_URL:',
  );
});

test.each([
  [
    { OBLUNE_APPLOVIN_SDK_KEY: 'key' },
    'OBLUNE_APPLOVIN_SDK_KEY also needs OBLUNE_APP_LOVIN_ANDROID_REWARDED_',
  ],
  [
    { OBLUNE_UPDATES_URL: 'https://example.com' },
    'OBLUNE_UPDATES_URL also needs OBLUNE_UPDATES_CERTIFICATE:',
  ],
  [{ OBLUNE_SPOTFIY_CLIENT_ID: 'id' }, 'There is no setting OBLUNE_SPOTFIY_CLIENT_ID:'],
  [{ OBLUNE_API_URL: 'https://example.com' }, 'A release decides OBLUNE_API_URL itself:'],
  [{ OBLUNE_LOGS_LEVEL: 'debug' }, 'A release decides OBLUNE_LOGS_LEVEL itself:'],
  [{ OBLUNE_SPOTIFY_CLIENT_ID: 'id ' }, 'OBLUNE_SPOTIFY_CLIENT_ID has a space at one of its ends'],
])(
  'a release is refused with half a service, a stray space or a name that nothing reads: %j',
  (variables, message) => {
    expect(() => fromEnvironment('production', { ...needed, ...variables })).toThrow(message);
  },
);

test.each(['Staging', 'prod', '', undefined])(
  'a release isn’t built for the environment "%s"',
  (environment) => {
    expect(() => buildSettings({ ...needed, OBLUNE_ENVIRONMENT: environment })).toThrow(
      `OBLUNE_ENVIRONMENT is "${environment ?? ''}"`,
    );
  },
);

test.each([{ OBLUNE_WEB: 'dist/mine' }, { ...needed, OBLUNE_ENVIRONMENT: 'development' }])(
  'development needs no settings, and takes none from a release’s shell: %j',
  (variables) => expect(buildSettings(variables).isDEV).toBe(true),
);
