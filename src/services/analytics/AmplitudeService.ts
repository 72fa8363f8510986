import { LoggerService } from '#/core/logger/LoggerService';
import { AMPLITUDE_API_KEY, ServiceSettings } from '#/core/settings/buildConstants';
import { createAmplitudeClient } from '#/platform/analytics/amplitude';
import { createListeners } from '#/platform/observable';

const NETWORK_WORDS = [
  'network',
  'timeout',
  'econnrefused',
  'etimedout',
  'enotfound',
  'failed to fetch',
  'econnreset',
  'econnaborted',
];

const isNetworkError = (error: unknown) =>
  error instanceof Error && NETWORK_WORDS.some((word) => error.message.toLowerCase().includes(word));

const client = createAmplitudeClient();
const identityChanges = createListeners<void>();

const changeIdentity = (userId: string | number) => {
  const next = String(userId);
  if (next === client.user.userId) return;
  client.setUserId(next);
  identityChanges.tell();
};

/** The second analytics service: it keeps the identity that experiments are assigned to. */
export const AmplitudeService = {
  async configure() {
    try {
      if (!AMPLITUDE_API_KEY) throw new Error('AMPLITUDE_API_KEY is not set');
      await client.setup({ url: ServiceSettings.amplitudeUrl, apiKey: AMPLITUDE_API_KEY });
    } catch (error) {
      if (isNetworkError(error))
        LoggerService.warn('Failed to configure Amplitude due to network error', { error });
      else LoggerService.error('Failed to configure Amplitude', { error });
    }
  },

  reset() {
    client.reset().catch((error) => LoggerService.warn('Failed to reset Amplitude', { error }));
    identityChanges.tell();
  },

  setUserId: changeIdentity,

  identify(userId: string | number, profileId: string | number, email?: string | null) {
    const now = new Date().toISOString();
    changeIdentity(userId);
    client.identify({ profile_id: String(profileId), email, last_seen: now }, { first_seen: now });
  },

  trackExposure(flag: string, variant: string) {
    client.track('$exposure', { flag_key: flag, variant });
  },

  get user() {
    return client.user;
  },

  /** Returns the function that ends the subscription. */
  onIdentityChange: identityChanges.add,
};
