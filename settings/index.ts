import { development } from './development';
import { fromEnvironment } from './production';
import type { Settings } from './types';

/**
 * The settings of a build. Production and staging take every address, key and id from the environment; a
 * development build needs none of them and talks to the local backend.
 */
export function buildSettings(environment = 'development'): Settings {
  return environment === 'development' ? development : fromEnvironment(environment, process.env);
}
