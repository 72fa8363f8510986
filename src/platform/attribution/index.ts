import { hasKey, isPlayedLocally } from '#/platform/outsideServices';
import type { Attribution } from './types';

export type * from './types';

export const { attribution }: { attribution: Attribution } =
  isPlayedLocally('attributionUrl') || !hasKey('APPS_FLYER_DEV_KEY')
    ? require('./local')
    : require('./appsFlyer');
