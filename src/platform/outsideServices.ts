import type { BuildConstants, ServiceSettings } from '../../settings/types';
import { appInfo } from '#/platform/app-info';

const { constants, services, isDEV } = appInfo.extra;
const settings = { ...constants, ...services };

export const isDevelopmentBuild = isDEV;

/** A development build names addresses of the local backend. A release names none, and gets the services' own SDKs. */
export const isPlayedLocally = (address: keyof ServiceSettings) => Boolean(services[address]);

/** Without its key a service is off. */
export const hasKey = (name: keyof (BuildConstants & ServiceSettings)) => Boolean(settings[name]);
