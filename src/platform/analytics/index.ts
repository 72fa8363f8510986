import { createOutbox } from '#/platform/outbox';

export interface AnalyticsConfig {
  url: string;
  writeKey: string;
  anonymousId: string;
}

interface AnalyticsRecord {
  kind: 'track' | 'screen' | 'identify' | 'reset';
  name?: string;
  properties?: Record<string, unknown>;
  traits?: Record<string, unknown>;
  options?: Record<string, unknown>;
}

/** A client of an analytics service's HTTP interface. It remembers who is identified and sends in the background. */
export function createAnalyticsClient(service: string) {
  let config: AnalyticsConfig | null = null;
  let userId: string | undefined;

  const outbox = createOutbox<object>(
    () => config?.url,
    () => ({ 'X-Write-Key': config?.writeKey ?? '' }),
  );
  const send = (record: AnalyticsRecord) =>
    outbox.add({
      service,
      userId,
      anonymousId: config?.anonymousId,
      timestamp: new Date().toISOString(),
      ...record,
    });

  return {
    setup(next: AnalyticsConfig) {
      config = next;
    },
    track: (name: string, properties: Record<string, unknown>) => send({ kind: 'track', name, properties }),
    screen: (name: string, properties: Record<string, unknown>, options: Record<string, unknown> = {}) =>
      send({ kind: 'screen', name, properties, options }),
    identify(traits: Record<string, unknown>, options: Record<string, unknown> = {}, nextUserId = userId) {
      userId = nextUserId;
      send({ kind: 'identify', traits, options });
    },
    reset() {
      send({ kind: 'reset' });
      userId = undefined;
    },
  };
}
