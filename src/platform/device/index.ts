import { getAndroidId } from 'expo-application';

import { installationId } from './installationId';
import type { Device } from './types';

export type { Device };

export const device: Device = {
  async persistentId() {
    const id = getAndroidId();
    if (!id) throw new Error('The device has no id');
    return id;
  },
  uniqueId: async () => installationId(),
};
