type Listener = (...args: any[]) => void;

/** Expo's own kinds of objects, which its native side puts among the script's globals. */
export class EventEmitter {
  #listeners = new Map<string, Set<Listener>>();
  addListener(name: string, listener: Listener) {
    const all = this.#listeners.get(name) ?? new Set();
    this.#listeners.set(name, all.add(listener));
    return { remove: () => void all.delete(listener) };
  }
  removeListener(name: string, listener: Listener) {
    this.#listeners.get(name)?.delete(listener);
  }
  removeAllListeners(name: string) {
    this.#listeners.delete(name);
  }
  emit(name: string, ...args: any[]) {
    [...(this.#listeners.get(name) ?? [])].forEach((listener) => listener(...args));
  }
  listenerCount(name: string) {
    return this.#listeners.get(name)?.size ?? 0;
  }
}

export class NativeModule extends EventEmitter {}

export class SharedObject extends EventEmitter {
  isReleased = false;
  release() {
    this.isReleased = true;
  }
}

export class SharedRef extends SharedObject {
  nativeRefType = 'unknown';
}
