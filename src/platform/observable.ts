/** Functions that want to hear of something. */
export function createListeners<Value>() {
  const listeners = new Set<(value: Value) => void>();
  /** Returns the function that removes the listener again. */
  const add = (listener: (value: Value) => void) => {
    // Wrapped, so that one function added twice counts as two.
    const entry = (value: Value) => listener(value);
    listeners.add(entry);
    return () => void listeners.delete(entry);
  };
  return {
    add,
    tell: (value: Value) => [...listeners].forEach((listener) => listener(value)),
    /** Resolves to what is told next, or to nothing when that takes longer. */
    next: (withinMs: number) =>
      new Promise<Value | undefined>((resolve) => {
        const end = (value?: Value) => {
          stop();
          clearTimeout(timer);
          resolve(value);
        };
        const stop = add(end);
        const timer = setTimeout(end, withinMs);
      }),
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
