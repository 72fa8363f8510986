import { actionSheet } from '#/platform/dialogs';
import type { StoreReview } from './types';

/** Stands in for the store's own card with its five stars. */
export const storeReview: StoreReview = {
  isAvailable: async () => true,
  async request() {
    await actionSheet({
      title: 'Rate Oblune',
      message: 'Your review is public.',
      options: ['★★★★★', '★★★★', '★★★', '★★', '★', 'Not now'],
      cancelIndex: 5,
    });
  },
};
