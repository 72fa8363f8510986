import { createOutbox } from '#/platform/outbox';
import { createId } from './createId';

type Fields = Record<string, unknown>;

interface Config {
  dataPlaneUrl: string;
  writeKey: string;
  anonymousId: string;
}

/**
 * Reports to RudderStack over its HTTP interface. It remembers who is identified and sends in the background. Events
 * that `mustArrive` are sent again in the next run when this one ends before they were delivered.
 */
export function createRudderStackClient({ mustArrive }: { mustArrive(event: unknown): boolean }) {
  let config: Config | null = null;
  let userId: string | undefined;
  /** Events from before the phone's id was known. */
  const early: Fields[] = [];

  const outbox = createOutbox<Fields>(
    () =>
      config?.dataPlaneUrl && config.writeKey
        ? {
            url: `${config.dataPlaneUrl}/v1/batch`,
            headers: { Authorization: `Basic ${btoa(`${config.writeKey}:`)}` },
            frame: (list) => `{"batch":${list}}`,
          }
        : null,
    { id: 'RudderStack', mustArrive: ({ event }) => mustArrive(event) },
  );
  const send = (message: Fields) => {
    const record = { ...message, userId, messageId: createId(), timestamp: new Date().toISOString() };
    if (config) outbox.add({ ...record, anonymousId: config.anonymousId });
    else early.push(record);
  };

  return {
    setup(next: Config) {
      config = next;
      early.splice(0).forEach((record) => outbox.add({ ...record, anonymousId: next.anonymousId }));
    },
    track: (event: string, properties: Fields) => send({ type: 'track', event, properties }),
    screen: (name: string, properties: Fields, options: Fields = {}) =>
      send({ type: 'screen', name, properties, context: options }),
    identify(traits: Fields, options: Fields = {}, nextUserId = userId) {
      userId = nextUserId;
      send({ type: 'identify', context: { ...options, traits } });
    },
    reset() {
      userId = undefined;
    },
  };
}
