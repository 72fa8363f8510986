import type { SharedValue } from 'react-native-reanimated';

type Listener<Value> = (value: Value) => void;

/**
 * What the animation library itself creates in the browser, reduced to plain data. The app needs some at the
 * start, long before anything that moves needs the library.
 */
export function createSharedValue<Value>(initial: Value): SharedValue<Value> {
  let current = initial;
  const listeners = new Map<number, Listener<Value>>();
  const get = () => current;
  const set = (next: Value | ((value: Value) => Value)) => {
    current = typeof next === 'function' ? (next as (value: Value) => Value)(current) : next;
    listeners.forEach((listener) => listener(current));
  };
  return {
    get value() {
      return current;
    },
    set value(next) {
      set(next);
    },
    get,
    set,
    modify: (modifier) => set(modifier ? modifier(current) : current),
    addListener: (id: number, listener: Listener<Value>) => void listeners.set(id, listener),
    removeListener: (id: number) => void listeners.delete(id),
    _isReanimatedSharedValue: true,
  } as SharedValue<Value>;
}
