import { isPlayedLocally } from '#/platform/outsideServices';
import type { RemoteConfig } from './types';

export type * from './types';

export const { remoteConfig }: { remoteConfig: RemoteConfig } = isPlayedLocally('remoteConfigUrl')
  ? require('./local')
  : require('./firebase');
