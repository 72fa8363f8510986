import type { Device, NativeModule } from '../Device';
import { createCompressor } from './compressor';

type Entries = Map<string, unknown>;

function openStore(id: string, entries: Entries, isFull: boolean) {
  const typed = (type: string) => (key: string) =>
    typeof entries.get(key) === type ? entries.get(key) : undefined;
  return {
    id,
    getString: typed('string'),
    getNumber: typed('number'),
    getBoolean: typed('boolean'),
    set(key: string, value: unknown) {
      if (isFull) throw new Error(`Failed to set value for key "${key}"!`);
      entries.set(key, value);
    },
    remove: (key: string) => entries.delete(key),
    clearAll: () => entries.clear(),
    getAllKeys: () => [...entries.keys()],
    checkContentChanged() {},
  };
}

/** What comes to the script through Nitro: MMKV, and the video encoder. */
export function createNitroModules(device: Device): Record<string, NativeModule> {
  const { script, log, memory, isFull } = device;
  const { stores } = memory;
  const objects: Record<string, object> = {
    Compressor: createCompressor(device),
    MMKVPlatformContext: { getBaseDirectory: () => '/data/mmkv', getAppGroupDirectory: () => undefined },
    MMKVFactory: {
      defaultMMKVInstanceId: 'mmkv.default',
      initializeMMKV() {},
      createMMKV({ id }: { id: string }) {
        if (!stores.has(id)) stores.set(id, new Map());
        return openStore(id, stores.get(id)!, isFull);
      },
    },
  };
  return {
    NitroModules: {
      install() {
        Object.assign(script, {
          NitroModulesProxy: {
            version: require('react-native-nitro-modules/package.json').version,
            createHybridObject(name: string) {
              if (!objects[name]) log(`No Nitro object ${name} in phone/machine/native/nitro.ts`);
              return objects[name] ?? {};
            },
            box: (value: unknown) => value,
          },
          __nitroJsiCache: {},
          __nitroDispatcher: {},
        });
      },
    },
  };
}
