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
}

export class NativeModule extends EventEmitter {}

let lastObject = 0;

export class SharedObject extends EventEmitter {
  isReleased = false;
  __expo_shared_object_id__ = ++lastObject;
  release() {
    this.isReleased = true;
    this.__expo_shared_object_id__ = 0;
  }
  override emit(name: string, ...args: any[]) {
    if (!this.isReleased) super.emit(name, ...args);
  }
}

export class SharedRef extends SharedObject {
  nativeRefType = 'unknown';
}
