/*
 * Takes event batches in the formats of RudderStack and Amplitude, turns both into one common
 * record and appends them to the analytics records of the current world. Each batch route checks
 * the key first, then that there is a list, then the single messages. The readers throw on the
 * first bad message, before anything is kept, so a batch is stored whole or not at all.
 * Experiments are set by a control route and handed out to requests with the key and a user.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';

import { development } from '../../settings/development';
import { Refusal } from '../core/rest';
import type { World } from '../core/world';
import { services } from './state';
import type { AmplitudeEvent, AnalyticsRecord, RudderStackMessage } from './types';

const { RUDDER_STACK_WRITE_KEY, AMPLITUDE_API_KEY } = development.constants;
/**
 * The field that holds the name for each type; 'identify' is absent because it has none.
 */
const NAMED_BY = { track: 'event', screen: 'name' } as const;

function readRudderStack({ type, userId, anonymousId, ...message }: RudderStackMessage): AnalyticsRecord {
  if (!userId && !anonymousId) throw new Refusal(400, 'Request neither has anonymousId nor userId');
  // An unknown type finds no field in NAMED_BY, ends up without a name and is refused on the next
  // line.
  const name = type === 'identify' ? undefined : message[NAMED_BY[type]];
  if (type !== 'identify' && !name) throw new Refusal(400, `A ${type} message without a name`);
  // Date.parse gives NaN for a missing or unreadable time; a good one is stored as it was sent.
  if (!message.messageId || Number.isNaN(Date.parse(message.timestamp))) {
    throw new Refusal(400, 'A message needs an id and a time');
  }
  const { traits } = message.context ?? {};
  const { properties, timestamp } = message;
  return { service: 'rudderstack', kind: type, name, userId, anonymousId, properties, traits, timestamp };
}

function readAmplitude(event: AmplitudeEvent, shortestId: number): AnalyticsRecord {
  const { event_type: name, user_id: userId, device_id: anonymousId, time } = event;
  if (!name || (!userId && !anonymousId)) throw new Refusal(400, 'Request missing required field');
  // An id that was left out is not measured. With a minimum of 5, '501' is refused even beside a
  // long enough device_id.
  if ([userId, anonymousId].some((id) => id !== undefined && id.length < shortestId)) {
    throw new Refusal(400, 'Invalid id length for user_id or device_id');
  }
  // Amplitude sends user properties as an event with this reserved name; it is stored without a
  // name, like an identify of RudderStack.
  const isIdentify = name === '$identify';
  return {
    service: 'amplitude',
    kind: isIdentify ? 'identify' : 'track',
    name: isIdentify ? undefined : name,
    userId,
    anonymousId,
    properties: event.event_properties,
    traits: event.user_properties,
    timestamp: new Date(time ?? Date.now()).toISOString(),
  };
}

/** The id that Amplitude takes unless the request allows shorter ones. */
const USUAL_SHORTEST_ID = 5;

/**
 * 'Api-Key abc' with the scheme 'Api-Key' gives 'abc'; a missing header or another scheme gives an
 * empty text.
 */
const keyOf = ({ headers }: FastifyRequest, scheme: string) =>
  headers.authorization?.startsWith(`${scheme} `) ? headers.authorization.slice(scheme.length + 1) : '';

/** RudderStack and Amplitude as their documentation describes them, also in what they refuse. */
export function analyticsRoutes(server: FastifyInstance, world: () => World) {
  const keep = (records: AnalyticsRecord[]) => void services(world()).records.analytics.push(...records);

  server.post<{ Body?: { batch?: RudderStackMessage[] } }>(
    '/services/rudderstack/v1/batch',
    async (request, reply) => {
      // Basic credentials read 'user:password'; the part before the first colon is the key, and
      // the password is ignored.
      const [writeKey] = Buffer.from(keyOf(request, 'Basic'), 'base64').toString().split(':');
      if (writeKey !== RUDDER_STACK_WRITE_KEY) throw new Refusal(401, 'Invalid write key');
      const { batch } = request.body ?? {};
      if (!Array.isArray(batch)) throw new Refusal(400, 'Invalid JSON');
      keep(batch.map(readRudderStack));
      return reply.type('text/plain').send('OK');
    },
  );

  server.post<{
    Body?: { api_key?: string; events?: AmplitudeEvent[]; options?: { min_id_length?: number } };
  }>('/services/amplitude/2/httpapi', async ({ body }) => {
    const { api_key: key, events, options } = body ?? {};
    if (key !== AMPLITUDE_API_KEY) throw new Refusal(400, `Invalid API key: ${key}`);
    if (!events?.length) throw new Refusal(400, 'Missing request body');
    // The arrow is needed: handed to map directly, readAmplitude would take the index of the event
    // as the shortest length.
    keep(events.map((event) => readAmplitude(event, options?.min_id_length ?? USUAL_SHORTEST_ID)));
    return { code: 200, events_ingested: events.length, server_upload_time: Date.now() };
  });

  server.get<{ Querystring: { user_id?: string; device_id?: string } }>(
    '/services/amplitude/v1/vardata',
    async (request) => {
      if (keyOf(request, 'Api-Key') !== AMPLITUDE_API_KEY) throw new Refusal(401, 'Unauthorized');
      const { user_id: userId, device_id: deviceId } = request.query;
      if (!userId && !deviceId) throw new Refusal(400, 'A user needs a user_id or a device_id');
      // The ids only have to be present; they do not influence the answer.
      return services(world()).experiments;
    },
  );
  server.post<{ Body: Record<string, { key: string; payload?: unknown }> }>(
    '/control/experiments',
    ({ body }) => {
      // The new set replaces the old one whole; experiments left out of it are gone.
      services(world()).experiments = body;
      return { success: true };
    },
  );
}
