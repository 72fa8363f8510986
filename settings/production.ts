import { version } from '../package.json';
import { development } from './development';
import type { BuildConstants, ServiceSettings, Settings } from './types';

type Variables = Record<string, string | undefined>;

/** What is the same for every release. */
const KNOWN: Partial<BuildConstants & ServiceSettings> = {
  DATADOG_ENV: 'prod',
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

/**
 * Reads each setting from the variable that is named like it, in upper snake case behind `OBLUNE_`.
 * A setting that neither the environment nor the app knows stays empty, which switches its service off.
 */
export function fromEnvironment(environment: string, variables: Variables): Settings {
  const isStaging = environment === 'staging';
  const read = (name: string, example: unknown) => {
    const text = variables[variableName(name)];
    if (typeof example === 'number' && text && !/^[1-9]\d*$/.test(text))
      throw new Error(`${variableName(name)} is "${text}", and has to be a whole number above 0.`);
    return text ? typed(text, example) : (KNOWN[name as keyof typeof KNOWN] ?? typed('', example));
  };
  const fill = <Group extends object>(group: Group): Group =>
    Object.fromEntries(Object.entries(group).map(([name, example]) => [name, read(name, example)])) as Group;

  const { constants, services, ...extras } = development;
  const filled = fill(services);
  return {
    ...fill(extras),
    constants: {
      ...fill(constants),
      ENVIRONMENT: isStaging ? 'staging' : 'prod',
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
