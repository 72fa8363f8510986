import { existsSync, readFileSync, statSync } from 'node:fs';
import { resolve } from 'node:path';

import { version } from '../package.json';
import { development } from './development';
import type { AppExtras, BuildConstants, ServiceSettings, Settings } from './types';

export type Variables = Record<string, string | undefined>;

/** What is the same for every release. */
const KNOWN: Partial<BuildConstants & ServiceSettings> = {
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

/** With only some of a row, its service would be offered and not work. */
const TOGETHER = [
  ['OBLUNE_DATADOG_CLIENT_TOKEN', 'OBLUNE_DATADOG_APPLICATION_ID'],
  ['OBLUNE_RUDDER_STACK_WRITE_KEY', 'OBLUNE_RUDDER_STACK_DATA_PLANE_URL'],
  ['OBLUNE_APPS_FLYER_DEV_KEY', 'OBLUNE_BASE_LISTEN_DEEPLINK_DOMAIN', 'OBLUNE_BASE_REFER_DEEPLINK_DOMAIN'],
  [
    'OBLUNE_APPLOVIN_SDK_KEY',
    'OBLUNE_APP_LOVIN_ANDROID_REWARDED_AD_UNIT_ID',
    'OBLUNE_APP_LOVIN_ANDROID_NATIVE_AD_UNIT_ID',
    'OBLUNE_APP_LOVIN_ANDROID_MREC_AD_UNIT_ID',
  ],
  // The app only runs updates that are signed.
  ['OBLUNE_UPDATES_URL', 'OBLUNE_UPDATES_CERTIFICATE'],
];

/** Variables that aren't named like a setting. The last ones are for development. */
const OTHERS = [
  'OBLUNE_ENVIRONMENT',
  'OBLUNE_APP_ID',
  'OBLUNE_DATADOG_ENABLED',
  'OBLUNE_GOOGLE_SERVICES_FILE',
  'OBLUNE_UPDATES_URL',
  'OBLUNE_UPDATES_CERTIFICATE',
  'OBLUNE_DEV_SERVER',
  'OBLUNE_GALLERY',
  'OBLUNE_PHONE',
  'OBLUNE_ROOT_COMPONENT',
  'OBLUNE_TOKEN_SECRET',
  'OBLUNE_WEB',
];

const findFile = (text: string) => {
  const path = resolve(__dirname, '..', text);
  return existsSync(path) && statSync(path).isFile() ? path : undefined;
};
const isFile = { test: (text: string) => findFile(text) !== undefined };

/** It becomes part of the app: the key that was made with it would let everybody sign updates. */
const isCertificate = {
  test(text: string) {
    const path = findFile(text);
    const content = path ? readFileSync(path, 'utf8') : '';
    return content.includes('BEGIN CERTIFICATE') && !content.includes('PRIVATE KEY');
  },
};

/** Google Play takes no higher one. */
const isVersionCode = { test: (text: string) => /^[1-9]\d*$/.test(text) && Number(text) <= 2_100_000_000 };

const KEYWORDS =
  'abstract|assert|boolean|break|byte|case|catch|char|class|const|continue|default|do|double|else|enum|extends|' +
  'false|final|finally|float|for|goto|if|implements|import|instanceof|int|interface|long|native|new|null|' +
  'package|private|protected|public|return|short|static|strictfp|super|switch|synchronized|this|throw|throws|' +
  'transient|true|try|void|volatile|while|' +
  // Expo escapes Kotlin's other ones.
  'object|typealias|typeof|val|var|when';
const PART = `(?!(${KEYWORDS})(\\.|$))[A-Za-z]\\w*`;

/** What would otherwise fail only once somebody uses the app. */
const FORMS: [variable: RegExp, form: { test(text: string): boolean }, inWords: string][] = [
  [/_VERSION_CODE$/, isVersionCode, 'a whole number from 1 to 2100000000'],
  [
    /^OBLUNE_APP_ID$/,
    new RegExp(`^${PART}(\\.${PART})+$`),
    'like com.example.oblune: two or more parts of letters, digits and _, which begin with a letter and are no keywords of Java or Kotlin',
  ],
  [/_ENABLED$|_DEBUG_MODE$|_REPEATS_CHANGES$/, /^(true|false)$/, 'true or false'],
  [/_FILE$/, isFile, 'the path of an existing file'],
  [/_CERTIFICATE$/, isCertificate, 'the path of a certificate, without its key'],
  // Only the machine itself is reached without a certificate.
  [
    /_URL$|_API_HOST$|_PAGE_HOST$/,
    /^(https:\/\/[^/]|http:\/\/(127\.0\.0\.1|localhost)(:|\/|$))\S*$/,
    'an address that begins with https://, without a space',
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
  const given = Object.keys(variables).filter((name) => name.startsWith('OBLUNE_') && variables[name]);
  refuseFaults(given, variables);

  const ENVIRONMENT = isStaging ? 'staging' : 'prod';
  const decided: Partial<BuildConstants & AppExtras> = {
    ENVIRONMENT,
    DATADOG_ENV: ENVIRONMENT,
    DATADOG_ENABLED: variables.OBLUNE_DATADOG_ENABLED !== 'false' && !!variables.OBLUNE_DATADOG_CLIENT_TOKEN,
    LOGS_LEVEL: 'info',
    APPS_FLYER_ANDROID_APP_ID: variables.OBLUNE_APP_ID || development.constants.APPS_FLYER_ANDROID_APP_ID,
    APP_VERSION: version,
    isPROD: !isStaging,
    isSTAGING: isStaging,
    isDEV: false,
    obluneApiUrl: variables.OBLUNE_API_HOST,
  };
  const unread = new Set(given.filter((variable) => !OTHERS.includes(variable)));
  const read = (name: string, example: unknown) => {
    if (name in decided) return decided[name as keyof typeof decided];
    const variable = variableName(name);
    unread.delete(variable);
    const text = variables[variable];
    return text ? typed(text, example) : (KNOWN[name as keyof typeof KNOWN] ?? typed('', example));
  };
  const fill = <Group extends object>(group: Group): Group =>
    Object.fromEntries(Object.entries(group).map(([name, example]) => [name, read(name, example)])) as Group;

  const { constants, services, ...extras } = development;
  const settings = { ...fill(extras), constants: fill(constants), services: fill(services) };
  const fixed = Object.keys(decided)
    .map(variableName)
    .find((variable) => unread.has(variable));
  if (fixed) throw new Error(`A release decides ${fixed} itself: leave it out.`);
  if (unread.size > 0)
    throw new Error(`There is no setting ${[...unread].join(', ')}: see settings/types.ts.`);
  return settings;
}

function refuseFaults(given: string[], variables: Variables) {
  const missingOf = (row: string[]) => row.filter((variable) => !given.includes(variable));
  const missing = missingOf(NEEDED);
  if (missing.length > 0) throw new Error(`A release needs ${missing.join(', ')}: see README.md.`);

  for (const row of TOGETHER) {
    const first = row.find((variable) => given.includes(variable));
    if (first && missingOf(row).length > 0)
      throw new Error(`${first} also needs ${missingOf(row).join(', ')}: see README.md.`);
  }
  for (const variable of given) {
    const text = variables[variable]!;
    // It may be a key, which is nothing to print.
    if (text !== text.trim()) throw new Error(`${variable} has a space at one of its ends.`);
    const fault = FORMS.find(([named, form]) => named.test(variable) && !form.test(text));
    if (fault) throw new Error(`${variable} is "${text}", and has to be ${fault[2]}.`);
  }
}

function variableName(setting: string) {
  const words = setting.replace(/[a-z](?=[A-Z])|[A-Z](?=[A-Z][a-z])/g, '$&_').toUpperCase();
  return words.startsWith('OBLUNE_') ? words : `OBLUNE_${words}`;
}

function typed(text: string, example: unknown): unknown {
  if (typeof example === 'boolean') return text === 'true';
  if (typeof example === 'number') return Number(text || example);
  if (Array.isArray(example)) return text ? text.split(/, */) : [];
  return text;
}
