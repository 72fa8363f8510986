// After Common/cpp/worklets of react-native-worklets.
import { stateOf, withState } from '../nativeState';
import type { Runtime } from './runtimes';

type Read = (to: Runtime) => any;

/** A value on its way between the threads, unpacked by each. */
export class Reference {
  /** Of a function: the thread that it runs on. */
  home?: Runtime;
  /** Of a value that both threads change. */
  cell?: { value: Reference };
  constructor(readonly read: Read) {}
}

const NOTHING = new Reference(() => undefined);

export function take(value: unknown): Reference {
  if (value === undefined) return NOTHING;
  const state = stateOf(value);
  if (state instanceof Reference) return state;
  throw new Error('[Worklets] Expecting the object to be of type SerializableJSRef.');
}

/** The object that a script holds instead of the value. */
export function hand(runtime: Runtime, reference: Reference) {
  const object: any = withState(new runtime.Object(), reference);
  object.__serializableRef = true;
  return object;
}

/** Made once for each thread, and then the same. */
function retaining(read: Read): Read {
  const kept = new Map<Runtime, any>();
  return (to) => {
    if (!kept.has(to)) kept.set(to, read(to));
    return kept.get(to);
  };
}

function readObject(object: any, nativeState?: unknown): Read {
  const entries = Object.keys(object).map((key) => [key, take(object[key])] as const);
  return (to) => {
    const made: any = new to.Object();
    for (const [key, reference] of entries) made[key] = reference.read(to);
    return nativeState === undefined ? made : withState(made, nativeState);
  };
}

/** Packs values of one thread. */
export function createPacker(here: Runtime) {
  const pack = (read: Read) => hand(here, new Reference(read));

  const scalar = (value?: unknown) => pack(() => value);
  const plainObject = (object: object, isRetained = false, source: object = object) => {
    const read = readObject(object, stateOf(source) ?? stateOf(object));
    return pack(isRetained ? retaining(read) : read);
  };
  const unpacked = (object: object, kind: string) => {
    const read = readObject(object);
    return pack(retaining((to) => to.global.__valueUnpacker(read(to), kind)));
  };
  const worklet = (object: object) => unpacked(object, 'Worklet');
  const initializer = (object: object) => unpacked(object, 'Handle');
  const array = (values: Iterable<unknown>, isRetained = false) => {
    const references = [...values].map(take);
    const read: Read = (to) => {
      const made = new to.Array();
      references.forEach((reference) => made.push(reference.read(to)));
      return made;
    };
    return pack(isRetained ? retaining(read) : read);
  };
  const remoteFunction = (run: () => unknown, name: string) => {
    const reference: Reference = new Reference((to) =>
      to === here ? run : withState(to.global.__remoteFunctionUnpacker(name), reference),
    );
    reference.home = here;
    return hand(here, reference);
  };

  /** Plain copies of what the other thread hands back, all the way down. */
  function clone(value: any, source?: object) {
    if (value === null || (typeof value !== 'object' && typeof value !== 'function')) return scalar(value);
    if (value.__workletHash !== undefined) return worklet(value);
    if (value.__init !== undefined) return initializer(value);
    if (typeof value === 'function') {
      throw new Error('[Worklets] A function of the UI thread can’t be handed to the script.');
    }
    return here.Array.isArray(value) ? array(value) : plainObject(value, false, source);
  }

  const synchronizable = (initial: unknown) => {
    const reference: Reference = new Reference((to) =>
      to.global.__synchronizableUnpacker(hand(to, reference)),
    );
    reference.cell = { value: take(initial) };
    return hand(here, reference);
  };

  return {
    pack,
    scalar,
    plainObject,
    worklet,
    initializer,
    array,
    remoteFunction,
    clone,
    synchronizable,
    map(keys: unknown[], values: unknown[]) {
      const pairs = keys.map((key, index) => [take(key), take(values[index])] as const);
      return pack((to) => new to.Map(pairs.map(([key, value]) => [key.read(to), value.read(to)])));
    },
    set(values: unknown[]) {
      const references = values.map(take);
      return pack((to) => new to.Set(references.map((reference) => reference.read(to))));
    },
  };
}
