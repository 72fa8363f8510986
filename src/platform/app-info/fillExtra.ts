import type { AppInfo } from './types';

const LOCAL_BACKEND = '{local-backend}';

/** Puts the address of the local backend into every string with a placeholder for it. */
export function fillExtra(extra: unknown, localBackend: string): AppInfo['extra'] {
  const fill = (value: unknown): unknown => {
    if (typeof value === 'string') return value.replaceAll(LOCAL_BACKEND, localBackend);
    if (Array.isArray(value)) return value.map(fill);
    if (value === null || typeof value !== 'object') return value;
    return Object.fromEntries(Object.entries(value).map(([key, entry]) => [key, fill(entry)]));
  };
  return fill(extra ?? {}) as AppInfo['extra'];
}
