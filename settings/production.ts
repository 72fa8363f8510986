import { version } from '../package.json';
import { development } from './development';
import type { Settings } from './types';

/**
 * Reads each setting from the variable `OBLUNE_` and the setting's name in upper snake case.
 * A setting that the environment lacks stays empty, which switches its service off.
 */
export function fromEnvironment(
  environment: string,
  variables: Record<string, string | undefined>,
): Settings {
  const isStaging = environment === 'staging';
  const fill = <Group extends object>(group: Group): Group =>
    Object.fromEntries(
      Object.entries(group).map(([name, example]) => [name, typed(variables[variableName(name)], example)]),
    ) as Group;

  const { constants, services, ...extras } = development;
  return {
    ...fill(extras),
    constants: {
      ...fill(constants),
      ENVIRONMENT: isStaging ? 'staging' : 'prod',
      DATADOG_ENV: variables.OBLUNE_DATADOG_ENV || 'prod',
      LOGS_LEVEL: 'info',
    },
    services: fill(services),
    APP_VERSION: version,
    isPROD: !isStaging,
    isSTAGING: isStaging,
    isDEV: false,
  };
}

const variableName = (setting: string) =>
  `OBLUNE_${setting.replace(/([a-z])([A-Z])/g, '$1_$2').toUpperCase()}`;

function typed(text: string | undefined, example: unknown): unknown {
  if (typeof example === 'boolean') return text === 'true';
  if (Array.isArray(example)) return text ? text.split(',') : [];
  return text ?? '';
}
