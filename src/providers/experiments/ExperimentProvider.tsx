import { useEffect, useMemo, useState, type PropsWithChildren } from 'react';

import { LoggerService } from '#/core/logger/LoggerService';
import { withRetry } from '#/core/withRetry';
import { AMPLITUDE_API_KEY, ServiceSettings } from '#/core/settings/buildConstants';
import { ExperimentContext } from '#/hooks/experiments/useExperiment';
import { createExperimentClient } from '#/platform/experiments';
import { AmplitudeService } from '#/services/analytics/AmplitudeService';

const FETCH_TIMEOUT_MS = 10_000;

/** Without a key there is no client, and every reader keeps its control behaviour. */
const client =
  AMPLITUDE_API_KEY && ServiceSettings.experimentsUrl
    ? createExperimentClient({
        url: ServiceSettings.experimentsUrl,
        apiKey: AMPLITUDE_API_KEY,
        fetchTimeoutMs: FETCH_TIMEOUT_MS,
        getUser: () => AmplitudeService.user,
        trackExposure: AmplitudeService.trackExposure,
      })
    : null;

export function ExperimentProvider({ children }: PropsWithChildren) {
  const [isReady, setIsReady] = useState(false);

  useEffect(() => {
    if (!client) return;
    const load = async () => {
      try {
        await withRetry(client.fetch);
        setIsReady(true);
      } catch (error) {
        LoggerService.error('Failed to initialize Amplitude Experiment', { error });
      }
    };
    void load();
    return AmplitudeService.onIdentityChange(() => void load());
  }, []);

  const value = useMemo(
    () => ({
      variant: (flag: string, fallback: string) => client?.variant(flag, fallback) ?? {},
      fetchVariants: async () => client?.fetch(),
      isReady,
    }),
    [isReady],
  );
  return <ExperimentContext value={value}>{children}</ExperimentContext>;
}
