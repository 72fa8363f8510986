import { version } from '../package.json';
import { development } from './development';
import type { BuildConstants, ServiceSettings, Settings } from './types';

type Variables = Record<string, string | undefined>;

/** What is the same for every release. */
const KNOWN: Partial<BuildConstants & ServiceSettings> = {
  APPS_FLYER_ANDROID_APP_ID: development.constants.APPS_FLYER_ANDROID_APP_ID,
  SPOTIFY_CALLBACK_HOST: development.constants.SPOTIFY_CALLBACK_HOST,
  stackTracesBundleName: development.services.stackTracesBundleName,
  adNetworkDomain: 'applovin.com',
  storePageHost: 'https://play.google.com',
  amplitudeUrl: 'https://api2.amplitude.com/2/httpapi',
  experimentsUrl: 'https://api.lab.amplitude.com/v1/vardata',
  spotifyAuthorizationUrl: 'https://accounts.spotify.com/authorize',
  spotifyPlayerUrl: 'https://open.spotify.com',
  musicSearchUrl: 'https://itunes.apple.com',
};

/** Without one of these, something that everybody meets would lead nowhere. */
export const NEEDED = [
  'OBLUNE_API_HOST',
  'OBLUNE_TERMS_URL',
  'OBLUNE_PRIVACY_POLICY_URL',
  'OBLUNE_SUPPORT_EMAIL',
  'OBLUNE_CHAT_URL',
  'OBLUNE_STREAMIO_API_KEY',
  'OBLUNE_STREAMIO_APP_ID',
];

/** What would otherwise fail only once somebody uses the app. */
const FORMS: [variable: RegExp, form: RegExp, inWords: string][] = [
  [/_VERSION_CODE$/, /^[1-9]\d*$/, 'a whole number above 0'],
  // Only the machine itself is reached without a certificate.
  [
    /_URL$|_API_HOST$/,
    /^(https:\/\/[^/]|http:\/\/(127\.0\.0\.1|localhost)(:|\/|$))/,
    'an address that begins with https://',
  ],
  [/_API_HOST$|_CHAT_URL$/, /[^/]$/, 'an address without a slash at its end'],
  [/_MEDIA_BASE_URL$/, /[?&][^=&]+$/, 'an address that ends in a parameter’s name, as …/media?url'],
];

/**
 * Reads each setting from the variable that is named like it, in upper snake case behind `OBLUNE_`.
 * A setting that neither the environment nor the app knows stays empty, which switches its service off.
 */
export function fromEnvironment(environment: string, variables: Variables): Settings {
  const isStaging = environment === 'staging';
  if (!isStaging && environment !== 'production')
    throw new Error(
      `OBLUNE_ENVIRONMENT is "${environment}", and has to be development, staging or production.`,
    );
  const missing = NEEDED.filter((variable) => !variables[variable]);
  if (missing.length > 0) throw new Error(`A release needs ${missing.join(', ')}: see README.md.`);

  const read = (name: string, example: unknown) => {
    const variable = variableName(name);
    const text = variables[variable];
    const fault = FORMS.find(([named, form]) => text && named.test(variable) && !form.test(text));
    if (fault) throw new Error(`${variable} is "${text}", and has to be ${fault[2]}.`);
    return text ? typed(text, example) : (KNOWN[name as keyof typeof KNOWN] ?? typed('', example));
  };
  const fill = <Group extends object>(group: Group): Group =>
    Object.fromEntries(Object.entries(group).map(([name, example]) => [name, read(name, example)])) as Group;

  const { constants, services, ...extras } = development;
  const filled = fill(services);
  const ENVIRONMENT = isStaging ? 'staging' : 'prod';
  return {
    ...fill(extras),
    obluneApiUrl: variables.OBLUNE_API_HOST!,
    constants: {
      ...fill(constants),
      ENVIRONMENT,
      DATADOG_ENV: ENVIRONMENT,
      DATADOG_ENABLED: variables.OBLUNE_DATADOG_ENABLED !== 'false' && filled.DATADOG_CLIENT_TOKEN !== '',
      LOGS_LEVEL: 'info',
    },
    services: filled,
    APP_VERSION: version,
    isPROD: !isStaging,
    isSTAGING: isStaging,
    isDEV: false,
  };
}

function variableName(setting: string) {
  const words = setting.replace(/[a-z](?=[A-Z])|[A-Z](?=[A-Z][a-z])/g, '$&_').toUpperCase();
  return words.startsWith('OBLUNE_') ? words : `OBLUNE_${words}`;
}

function typed(text: string, example: unknown): unknown {
  if (typeof example === 'boolean') return text === 'true';
  if (typeof example === 'number') return Number(text || example);
  if (Array.isArray(example)) return text ? text.split(',') : [];
  return text;
}
