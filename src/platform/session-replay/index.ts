import { isDevelopmentBuild } from '#/platform/outsideServices';
import type { SessionReplay } from './types';

export const { sessionReplay }: { sessionReplay: SessionReplay } = isDevelopmentBuild
  ? require('./none')
  : require('./amplitude');
