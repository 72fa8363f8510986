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
  const listeners = new Set<(value: Value) => void>();
  return {
    current: () => value,
    set(next) {
      if (Object.is(next, value)) return;
      value = next;
      [...listeners].forEach((listener) => listener(next));
    },
    subscribe(listener) {
      // Wrapped, so that one function subscribed twice counts as two.
      const entry = (next: Value) => listener(next);
      listeners.add(entry);
      return () => void listeners.delete(entry);
    },
  };
}
