import { BackHandler as SystemBack } from 'react-native';

import type { BackButton, BackHandler } from './types';

export type { BackHandler };

export const backButton: BackButton = {
  subscribe(handler) {
    const subscription = SystemBack.addEventListener('hardwareBackPress', handler);
    return () => subscription.remove();
  },
};
