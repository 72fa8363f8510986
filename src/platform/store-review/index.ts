import { isAvailableAsync, requestReview } from 'expo-store-review';

import { withSystemScreen } from '#/platform/systemScreen';
import type { StoreReview } from './types';

export const storeReview: StoreReview = {
  isAvailable: isAvailableAsync,
  request: () => withSystemScreen(requestReview),
};
