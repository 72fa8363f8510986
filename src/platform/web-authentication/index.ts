import { openAuthSessionAsync } from 'expo-web-browser';

import { withSystemScreen } from '#/platform/systemScreen';
import type { AuthorisationResult, WebAuthentication } from './types';

export type { AuthorisationResult };

export const webAuthentication: WebAuthentication = {
  returnAddress: (path) => `oblune://${path}`,
  async authorise({ url, returnAddress }) {
    try {
      const result = await withSystemScreen(() => openAuthSessionAsync(url, returnAddress));
      return result.type === 'success' && 'url' in result
        ? { type: 'success', url: result.url }
        : { type: 'cancel' };
    } catch (error) {
      return { type: 'failure', error: error as Error };
    }
  },
};
