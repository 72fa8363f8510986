/** What C++ hangs onto a script's object, out of the script's sight. */
const states = new WeakMap<object, any>();

export const stateOf = (object: unknown) =>
  (typeof object === 'object' && object !== null) || typeof object === 'function'
    ? states.get(object)
    : undefined;

export function withState<Value extends object>(object: Value, state: unknown): Value {
  states.set(object, state);
  return object;
}
