import { worldState, type World } from '../../core/world';
import { accountOfProfile } from '../accounts/state';
import { connectionsOf } from '../music-services/state';
import { people } from '../people/state';
import { releases } from './state';

const listenersOf = (world: World) => [...people(world).byId.values()].filter(({ isArtist }) => !isArtist);

/** The ids of the releases that a profile has collected, the newest first. */
export const collections = worldState((world: World) => {
  const random = world.random('collections');
  const ids = [...releases(world).keys()];
  return new Map(
    listenersOf(world).map(({ id }) => [id, random.shuffle(ids).slice(0, random.integer(3, 16))] as const),
  );
});

interface Play {
  streamId: number;
  itemId: number;
  streamedAt: string;
}

const FIRST_STREAM = 70_001;
const PLAYS = 24;

const plays = worldState((world: World) => {
  const random = world.random('plays');
  const tracks = [...releases(world).values()].filter(({ type }) => type === 'Track');
  let streamId = FIRST_STREAM;
  return new Map(
    listenersOf(world).map(({ id }) => {
      let minutes = random.integer(2, 300);
      const heard = Array.from({ length: PLAYS }, (): Play => {
        minutes += random.integer(3, 90);
        return {
          streamId: streamId++,
          itemId: random.pick(tracks).id,
          streamedAt: world.clock.ago({ minutes }),
        };
      });
      return [id, heard] as const;
    }),
  );
});

/** What a profile heard on the music services that it has connected, the newest first. */
export function playsOf(world: World, profileId: number): Play[] {
  const account = accountOfProfile(world, profileId);
  const isConnected =
    !account || connectionsOf(world, account.id).some(({ status }) => status === 'CONNECTED');
  return isConnected ? (plays(world).get(profileId) ?? []) : [];
}
