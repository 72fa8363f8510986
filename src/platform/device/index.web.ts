import { installationId } from './installationId';
import type { Device } from './types';

export const device: Device = {
  persistentId: async () => installationId(),
  uniqueId: async () => installationId(),
};
