import { worldState, type World } from '../../core/world';
import { accounts } from '../accounts/state';

export type Service = 'AppleMusic' | 'Spotify';

/** What the app shows of the synchronisation, as it stands. */
type Explain = Partial<
  Record<'LastSyncedAt' | 'RetryAfter' | 'LastErrorAt' | 'LastErrorMsg' | 'Queued', string>
>;

export interface Connection {
  provider: Service;
  status: 'CONNECTED' | 'DISCONNECTED' | 'NOT_CONNECTED';
  explain: Explain | null;
  /** When the person's permission ends, in milliseconds; without it the permission lasts. */
  validUntil?: number;
}

const MINUTE = 60_000;
const MOMENT = new Intl.DateTimeFormat('en-GB', { dateStyle: 'medium', timeStyle: 'short' });

const unconnected = (provider: Service): Connection => ({ provider, status: 'NOT_CONNECTED', explain: null });

type Seed = (moment: (minutesFromNow: number) => string) => Connection[];

/** By e-mail address. Everybody else is offered both services and has connected none. */
const SEEDS: Record<string, Seed> = {
  'ravi@oblune.test': (moment) => [
    { provider: 'Spotify', status: 'CONNECTED', explain: { LastSyncedAt: moment(-12) } },
    unconnected('AppleMusic'),
  ],
  'mira@oblune.test': (moment) => [
    unconnected('Spotify'),
    {
      provider: 'AppleMusic',
      status: 'CONNECTED',
      explain: { LastSyncedAt: moment(-1500), Queued: moment(-2) },
    },
  ],
  'greta@staff.oblune.test': (moment) => [
    {
      provider: 'Spotify',
      status: 'DISCONNECTED',
      explain: {
        LastSyncedAt: moment(-9000),
        LastErrorAt: moment(-7200),
        LastErrorMsg: 'Spotify no longer accepts the permission',
      },
    },
    unconnected('AppleMusic'),
  ],
  'idris@staff.oblune.test': (moment) => [
    {
      provider: 'Spotify',
      status: 'CONNECTED',
      explain: {
        LastSyncedAt: moment(-180),
        RetryAfter: moment(25),
        LastErrorAt: moment(-5),
        LastErrorMsg: 'Too many requests',
      },
    },
    { provider: 'AppleMusic', status: 'CONNECTED', explain: { LastSyncedAt: moment(-45) } },
  ],
  'milo@oblune.test': () => [unconnected('Spotify')],
};

const byAccount = worldState(() => new Map<number, Connection[]>());

function momentOf(world: World, minutesFromNow = 0) {
  return MOMENT.format(world.clock.now().getTime() + minutesFromNow * MINUTE);
}

function loseExpired(world: World, connection: Connection) {
  const { status, validUntil = Infinity, explain } = connection;
  if (status !== 'CONNECTED' || validUntil > world.clock.now().getTime()) return;
  connection.status = 'DISCONNECTED';
  connection.explain = {
    ...explain,
    LastErrorAt: MOMENT.format(validUntil),
    LastErrorMsg: 'The permission has expired',
  };
}

/** The services that an account is offered, connected or not. */
export function connectionsOf(world: World, accountId: number): Connection[] {
  const known = byAccount(world);
  if (!known.has(accountId)) {
    const seed = SEEDS[accounts(world).byId.get(accountId)?.email ?? ''];
    const seeded = seed?.((minutes) => momentOf(world, minutes));
    known.set(accountId, seeded ?? [unconnected('Spotify'), unconnected('AppleMusic')]);
  }
  const connections = known.get(accountId)!;
  connections.forEach((connection) => loseExpired(world, connection));
  return connections;
}

/** Tells whether the account is offered the service. */
export function connect(world: World, accountId: number, provider: Service, validUntil?: number) {
  const connection = connectionsOf(world, accountId).find((offered) => offered.provider === provider);
  if (!connection) return false;
  const explain = { LastSyncedAt: momentOf(world) };
  Object.assign(connection, { status: 'CONNECTED', explain, validUntil });
  return true;
}

export function disconnect(world: World, accountId: number, provider: Service) {
  const connection = connectionsOf(world, accountId).find((offered) => offered.provider === provider);
  if (!connection || connection.status === 'NOT_CONNECTED') return false;
  Object.assign(connection, { ...unconnected(connection.provider), validUntil: undefined });
  return true;
}
