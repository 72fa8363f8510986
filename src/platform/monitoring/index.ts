import { hasKey, isPlayedLocally } from '#/platform/outsideServices';
import type { Monitoring } from './types';

export type * from './types';

export const { monitoring }: { monitoring: Monitoring } =
  isPlayedLocally('monitoringUrl') || !hasKey('DATADOG_CLIENT_TOKEN')
    ? require('./local')
    : require('./datadog');
