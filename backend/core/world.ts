import { createClock, type Clock } from './clock';
import { createRandom, type Random } from './random';

/** Everything that one running backend knows. A new world is a fresh start. */
export interface World {
  readonly clock: Clock;
  /** The address under which this backend answers, without a trailing slash. */
  readonly origin: string;
  /** Tells the person at the terminal something, such as a mailed code. */
  readonly print: (text: string) => void;
  /** A random source that depends on the name alone, so that one domain's seeds never shift another's. */
  random(name: string): Random;
}

export function createWorld(origin: string, print: World['print'] = () => {}): World {
  return { clock: createClock(), origin, print, random: createRandom };
}

/** State that belongs to one domain: seeded on first use in each world, reached by calling it. */
export function worldState<State>(seed: (world: World) => State): (world: World) => State {
  const states = new WeakMap<World, State>();
  return (world) => {
    if (!states.has(world)) states.set(world, seed(world));
    return states.get(world)!;
  };
}
