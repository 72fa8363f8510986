import { worldState, type World } from '../../core/world';
import { accountOfProfile } from '../accounts/state';
import { connectionsOf } from '../music-services/state';
import { demoHandleOf, PEOPLE } from '../people/seeds';
import { people } from '../people/state';
import { releases } from './state';

interface Play {
  streamId: number;
  itemId: number;
  streamedAt: string;
  /** Kept from everybody but the listener. */
  hidden: boolean;
}

const FIRST_STREAM = 70_001;
const PLAYS = 24;

/** By listener, the newest first. Those whose seeds name no plays get random ones. */
const plays = worldState((world: World): Map<number, Play[]> => {
  const random = world.random('plays');
  const tracks = [...releases(world).values()].filter(({ type }) => type === 'Track');
  const playAnything = (): [release: number, minutesAgo: number][] => {
    let minutes = random.integer(2, 300);
    return Array.from({ length: PLAYS }, () => [random.pick(tracks).id, (minutes += random.integer(3, 90))]);
  };
  let streamId = FIRST_STREAM;
  const listeners = [...people(world).byId.values()].filter(({ isArtist }) => !isArtist);
  return new Map(
    listeners.map(({ id }) => {
      const known = PEOPLE.find(({ handle }) => handle === demoHandleOf(id))?.plays;
      const heard = (known ?? playAnything()).map(([itemId, minutes, hidden]) => ({
        streamId: streamId++,
        itemId,
        streamedAt: world.clock.ago({ minutes }),
        hidden: hidden === 'hidden',
      }));
      return [id, heard];
    }),
  );
});

/** What a profile heard on the music services that it has connected, as the viewer may see it. */
export function playsOf(world: World, profileId: number, viewer?: number): Play[] {
  const account = accountOfProfile(world, profileId);
  const isConnected =
    !account || connectionsOf(world, account.id).some(({ status }) => status === 'CONNECTED');
  const heard = isConnected ? (plays(world).get(profileId) ?? []) : [];
  return viewer === profileId ? heard : heard.filter(({ hidden }) => !hidden);
}

export function hidePlays(world: World, profileId: number, streamIds: readonly number[], hidden: boolean) {
  const own = (plays(world).get(profileId) ?? []).filter(({ streamId }) => streamIds.includes(streamId));
  own.forEach((play) => {
    play.hidden = hidden;
  });
  return own;
}
