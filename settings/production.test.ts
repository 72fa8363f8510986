import { fromEnvironment } from './production';

test('a release only needs its keys: common values are known, and what has no key is off', () => {
  const { constants, services, versionCode } = fromEnvironment('production', {});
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
    OBLUNE_API_HOST: 'https://api.example.com',
    OBLUNE_DATADOG_CLIENT_TOKEN: 'token',
    OBLUNE_DATADOG_FIRST_PARTY_HOSTS: 'api.example.com,staging.example.com',
    OBLUNE_SPOTIFY_PLAYER_URL: 'https://player.example.com',
    OBLUNE_APP_LOVIN_ANDROID_MREC_AD_UNIT_ID: 'mrec',
    OBLUNE_VERSION_CODE: '12',
  });
  expect(constants).toMatchObject({
    ENVIRONMENT: 'staging',
    OBLUNE_API_HOST: 'https://api.example.com',
    DATADOG_ENABLED: true,
  });
  expect(services.DATADOG_FIRST_PARTY_HOSTS).toEqual(['api.example.com', 'staging.example.com']);
  expect(services.spotifyPlayerUrl).toBe('https://player.example.com');
  expect(extras).toMatchObject({ appLovinAndroidMRECAdUnitId: 'mrec', versionCode: 12 });
});

test.each(['1.2', '0', '-3', 'v12'])('a release is refused with the version code "%s"', (versionCode) => {
  expect(() => fromEnvironment('production', { OBLUNE_VERSION_CODE: versionCode })).toThrow(
    `OBLUNE_VERSION_CODE is "${versionCode}", and has to be a whole number above 0.`,
  );
});
