import axios from 'axios';

import { ENVIRONMENT, ServiceSettings } from '#/core/settings/buildConstants';
import { askOnServicePage } from './askOnServicePage';

/** What Apple Music answers to a listener without a subscription. */
export const NO_SUBSCRIPTION = 'no_subscription';

export const appleMusic = {
  /** Resolves to null when the person changes their mind. */
  async requestUserToken(developerToken: string) {
    const answer = await askOnServicePage({
      pageUrl: ServiceSettings.appleMusicAuthorizationUrl,
      returnPath: 'apple-music',
      parameters: { developer_token: developerToken },
    });
    return answer?.get('user_token') ?? null;
  },

  /** Opens no page: resolves to null unless the service still knows the listener and their permission. */
  async renewUserToken(developerToken: string) {
    // Apple's own page always wants to see the person.
    if (ENVIRONMENT !== 'development') return null;
    const { data } = await axios.post<{ userToken: string | null }>(
      `${ServiceSettings.appleMusicAuthorizationUrl}/token`,
      undefined,
      { headers: { Authorization: `Bearer ${developerToken}` }, withCredentials: true },
    );
    return data.userToken;
  },
};
