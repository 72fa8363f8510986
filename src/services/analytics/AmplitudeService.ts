import { LoggerService } from '#/core/logger/LoggerService';
import { AppConstants } from '#/core/settings/AppConstants';
import { AMPLITUDE_API_KEY, ServiceSettings } from '#/core/settings/buildConstants';
import { createAnalyticsClient } from '#/platform/analytics';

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

const client = createAnalyticsClient('amplitude');
const identityListeners = new Set<() => void>();

let userId: string | undefined;

const changeIdentity = (next: string | undefined) => {
  if (next === userId) return;
  userId = next;
  identityListeners.forEach((listener) => listener());
};

/** The second analytics service: it keeps the identity that experiments are assigned to. */
export const AmplitudeService = {
  async configure() {
    try {
      if (!AMPLITUDE_API_KEY) throw new Error('AMPLITUDE_API_KEY is not set');
      client.setup({
        url: ServiceSettings.amplitudeUrl,
        writeKey: AMPLITUDE_API_KEY,
        anonymousId: await AppConstants.deviceId,
      });
    } catch (error) {
      if (isNetworkError(error))
        LoggerService.warn('Failed to configure Amplitude due to network error', { error });
      else LoggerService.error('Failed to configure Amplitude', { error });
    }
  },

  reset() {
    client.reset();
    changeIdentity(undefined);
  },

  setUserId(next: string | number) {
    changeIdentity(String(next));
  },

  identify(nextUserId: string | number, profileId: string | number, email?: string | null) {
    const now = new Date().toISOString();
    changeIdentity(String(nextUserId));
    client.identify(
      { profile_id: String(profileId), email, last_seen: now },
      { setOnce: { first_seen: now } },
      userId,
    );
  },

  trackExposure(flag: string, variant: string) {
    client.track('$exposure', { flag_key: flag, variant });
  },

  get userId() {
    return userId;
  },

  /** Returns the function that ends the subscription. */
  onIdentityChange(listener: () => void) {
    identityListeners.add(listener);
    return () => void identityListeners.delete(listener);
  },
};
