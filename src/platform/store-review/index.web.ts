import { actionSheet } from '#/platform/dialogs';
import { testBridge } from '#/platform/test-bridge';
import type { StoreReview } from './types';

let isAvailable = true;

testBridge.expose('setStoreReviewAvailable', (next: boolean) => {
  isAvailable = next;
});

/** Stands in for the store's own card with its five stars. */
export const storeReview: StoreReview = {
  isAvailable: async () => isAvailable,
  async request() {
    await actionSheet({
      title: 'Rate Oblune',
      message: 'Your review is public.',
      options: ['★★★★★', '★★★★', '★★★', '★★', '★', 'Not now'],
      cancelIndex: 5,
    });
  },
};
