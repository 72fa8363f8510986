import { stateOf } from '../nativeState';
import { later } from '../timers';
import type { Runtime, UiRuntime } from './runtimes';
import { createPacker, hand, take, Reference } from './serializables';

const UI_ID = 1;

export interface Threads {
  script: Runtime;
  ui: UiRuntime;
  /** Runs a job on the UI thread, where an error ends the app. */
  onUi<Result>(job: () => Result): Result | undefined;
  crash(message: string, stack?: string): void;
  flags: Record<string, unknown>;
}

const cellOf = (object: unknown) => {
  const { cell } = take(object);
  if (!cell) throw new Error('[Worklets] Expected a synchronizable');
  return cell;
};

/** The native side of react-native-worklets as one of the two threads calls it. */
export function createWorkletsProxy(here: Runtime, { script, ui, onUi, crash, flags }: Threads) {
  const packer = createPacker(here);

  return {
    createSerializableLEGACY: packer.clone,
    createSerializableBigInt: packer.scalar,
    createSerializableBoolean: packer.scalar,
    createSerializableNull: () => packer.scalar(null),
    createSerializableNumber: packer.scalar,
    createSerializableString: packer.scalar,
    createSerializableUndefined: () => packer.scalar(),
    createSerializableHostObject: packer.scalar,
    createSerializableArrayBuffer: packer.scalar,
    createSerializableInitializer: packer.initializer,
    createSerializableArray: packer.array,
    createSerializableNonWorkletFunction: packer.remoteFunction,
    createSerializableTurboModuleLike: (properties: object) => packer.plainObject(properties),
    createSerializableObject: packer.plainObject,
    createSerializableMap: packer.map,
    createSerializableSet: packer.set,
    createSerializableWorklet: packer.worklet,
    createSerializableError: (name: string, message: string, stack?: string) =>
      packer.pack((to) => Object.assign(new to.Error(message), { name, stack: stack ?? '' })),
    createSerializableRegExp: (pattern: string, options: string) =>
      packer.pack((to) => new to.RegExp(pattern, options)),
    createCustomSerializable(data: unknown, typeId: number) {
      const reference = take(data);
      return packer.pack((to) => to.global.__customSerializableUnpacker(reference.read(to), typeId));
    },
    registerCustomSerializable(determine: unknown, pack: unknown, unpack: unknown, typeId: number) {
      const registry = (ui.global.__customSerializationRegistry ??= new ui.Array());
      registry[typeId] = Object.assign(new ui.Object(), {
        determine: take(determine).read(ui),
        pack: take(pack).read(ui),
        unpack: take(unpack).read(ui),
      });
    },
    loadUnpackers(...codes: string[]) {
      // Each comes with its file's name and a source map.
      for (let index = 0; index < codes.length; index += 3) {
        ui.evaluate(`(${codes[index]}\n)`, codes[index + 1] || 'unpacker')();
      }
    },
    createShareable(
      _hostId: number,
      initial: unknown,
      isSync: boolean,
      decorateHost: unknown,
      decorateGuest: unknown,
    ) {
      const [first, host, guest] = [take(initial), take(decorateHost), take(decorateGuest)];
      let value: any;
      const make = () => (value ??= ui.global.__shareableHostUnpacker(first.read(ui), host.read(ui)));
      if (isSync) make();
      const read = (to: Runtime): any =>
        to === ui
          ? make()
          : to.global.__shareableGuestUnpacker(UI_ID, hand(to, new Reference(read)), guest.read(to));
      return packer.pack(read);
    },
    scheduleOnRN(run: any, args?: unknown) {
      const target: Reference | undefined = stateOf(run);
      const call = target?.home ? target.read(target.home) : here === script ? run : null;
      if (typeof call !== 'function') {
        throw new Error('[Worklets] scheduleOnRN needs a function of the script’s own thread');
      }
      const values = take(args);
      later(() => call(...(values.read(script) ?? [])));
    },
    scheduleOnUI(worklets: unknown) {
      const reference = take(worklets);
      later(() =>
        onUi(() => {
          reference.read(ui).forEach((job: () => void) => job());
          ui.global.__callMicrotasks?.();
        }),
      );
    },
    runOnUISync(job: unknown) {
      const result = onUi(() => take(job).read(ui)());
      return result === undefined ? undefined : take(result).read(here);
    },
    handlePromise(settle: any, value: unknown) {
      const reference = take(value);
      const target: Reference | undefined = stateOf(settle);
      const { home } = target ?? {};
      if (!home) return settle(reference.read(here));
      later(() => target!.read(home)(reference.read(home)));
    },
    reportFatalErrorOnJS: (message: string, stack?: string) =>
      crash(`The UI thread threw: ${message}`, stack),
    getStaticFeatureFlag: (name: string) => flags[name] ?? false,
    setDynamicFeatureFlag() {},
    createSynchronizable: packer.synchronizable,
    synchronizableGetDirty: (object: unknown) => cellOf(object).value.read(here),
    synchronizableGetBlocking: (object: unknown) => cellOf(object).value.read(here),
    synchronizableSetBlocking(object: unknown, value: unknown) {
      cellOf(object).value = take(value);
    },
    synchronizableLock() {},
    synchronizableUnlock() {},
    getUIRuntimeHolder: () => ({}),
    getUISchedulerHolder: () => ({}),
  };
}
