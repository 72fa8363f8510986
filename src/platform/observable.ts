/** Functions that want to hear of something. */
export function createListeners<Value>() {
  const listeners = new Set<(value: Value) => void>();
  return {
    tell: (value: Value) => [...listeners].forEach((listener) => listener(value)),
    /** Returns the function that removes the listener again. */
    add(listener: (value: Value) => void) {
      // Wrapped, so that one function added twice counts as two.
      const entry = (value: Value) => listener(value);
      listeners.add(entry);
      return () => void listeners.delete(entry);
    },
  };
}

/** A value that tells its listeners when it changes. */
export interface Observable<Value> {
  current(): Value;
  subscribe(listener: (value: Value) => void): () => void;
}

export interface Subject<Value> extends Observable<Value> {
  set(value: Value): void;
}

export function createSubject<Value>(initial: Value): Subject<Value> {
  let value = initial;
  const listeners = createListeners<Value>();
  return {
    current: () => value,
    set(next) {
      if (Object.is(next, value)) return;
      value = next;
      listeners.tell(next);
    },
    subscribe: listeners.add,
  };
}
