import { atom, type PrimitiveAtom } from 'jotai';
import { RESET } from 'jotai/utils';

import { LoggerService } from '#/core/logger/LoggerService';
import { AppAtomStore } from './AppAtomStore';
import { AppStorage, DeviceStorage } from './stores';

export type StorageScope = 'UserStorage' | 'DeviceStorage';

type Update<Value> = Value | typeof RESET | ((previous: Value) => Value | typeof RESET);

const userScopeResets = new Set<() => void>();

/**
 * An atom whose value is stored as JSON under `key`. It holds the stored value from its first read. Setting
 * it to `undefined` deletes the key, and so does `RESET`, which also brings the initial value back.
 */
export function atomWithStorage<Value>(
  key: string,
  initialValue: Value,
  scope: StorageScope = 'UserStorage',
) {
  const store = scope === 'DeviceStorage' ? DeviceStorage : AppStorage;

  const read = (): Value => {
    const text = store.getString(key);
    if (text === undefined) return initialValue;
    try {
      return JSON.parse(text) as Value;
    } catch (error) {
      LoggerService.warn('[Storage] A stored value is damaged and its initial value stands in', {
        key,
        error,
      });
      return initialValue;
    }
  };

  const NOT_READ = Symbol(key);
  const valueAtom = atom<Value | typeof NOT_READ>(NOT_READ) as PrimitiveAtom<Value | symbol>;
  let stored: { value: Value } | null = null;
  const current = (value: Value | symbol): Value => {
    if (value !== NOT_READ) return value as Value;
    stored ??= { value: read() };
    return stored.value;
  };

  const storageAtom = atom(
    (get) => current(get(valueAtom)),
    (get, set, update: Update<Value>) => {
      const next =
        typeof update === 'function'
          ? (update as (previous: Value) => Value | typeof RESET)(get(storageAtom))
          : update;
      const isReset = next === RESET;
      set(valueAtom, isReset ? initialValue : next);

      if (isReset || next === undefined) store.delete(key);
      else store.set(key, JSON.stringify(next));
    },
  );
  storageAtom.debugLabel = key;

  if (scope === 'UserStorage') userScopeResets.add(() => AppAtomStore.set(storageAtom, RESET));
  return storageAtom;
}

/** An atom for user state that isn't stored. A sign-out resets it along with the stored ones. */
export function userScopeAtom<Value>(initialValue: Value) {
  const valueAtom = atom(initialValue);
  userScopeResets.add(() => AppAtomStore.set(valueAtom, () => initialValue));
  return valueAtom;
}

/** Brings every atom of the user back to its initial value, in memory and in the store. */
export function resetUserScopeAtoms() {
  userScopeResets.forEach((reset) => reset());
}
