import { development } from './development';
import { fromEnvironment, NEEDED, type Variables } from './production';
import type { Settings } from './types';

/**
 * The settings of a build. Production and staging take every address, key and id from the environment; a
 * development build needs none of them and talks to the local backend.
 */
export function buildSettings(variables: Variables = process.env): Settings {
  // Where the others are set, its name was forgotten or misspelt.
  const isRelease = NEEDED.some((variable) => variables[variable]);
  const environment = variables.OBLUNE_ENVIRONMENT ?? (isRelease ? '' : 'development');
  return environment === 'development' ? development : fromEnvironment(environment, variables);
}
