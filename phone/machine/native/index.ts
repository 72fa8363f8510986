import type { Device, NativeModule } from '../Device';
import { createAnimatedModule } from './animated';
import { createNetworkingModules } from './networking';
import { createOutsideServices } from './outsideServices';
import { createNitroModules } from './nitro';
import { createSystemModules } from './system';
import { createViewModules } from './views';

/** Asked for by scripts that only want to know what they hold, or what there is. */
const NO_MEMBERS = new Set([
  'then',
  'toJSON',
  '$$typeof',
  'constructor',
  'REANIMATED_MAGIC_KEY',
  'queueAndExecuteBatchedOperations',
  'forceTouchAvailable',
]);

const emitter = { addListener() {}, removeListeners() {} };

/** React Native's native modules, and those of packages that are made like them. */
export function createNativeModules(device: Device) {
  const modules: Record<string, NativeModule> = {
    ...createSystemModules(device),
    ...createNetworkingModules(device),
    ...createNitroModules(device),
    ...createViewModules(device),
    ...createOutsideServices(device),
    ...device.worklets.modules,
    NativeAnimatedModule: createAnimatedModule(device),
    RNGestureHandlerModule: device.gestures.module,
  };
  const given = new Map<string, NativeModule>();

  const watch = (name: string, module: NativeModule) =>
    new Proxy(module, {
      get(_module, key: string) {
        const member = module[key] ?? (emitter as NativeModule)[key];
        if (member === undefined && typeof key === 'string' && !NO_MEMBERS.has(key)) {
          device.idle.add(`${name}.${key}`);
        }
        return member;
      },
    });

  return (name: string) => {
    const module = modules[name];
    if (!module) {
      device.missing.add(name);
      return null;
    }
    if (!given.has(name)) given.set(name, watch(name, module));
    return given.get(name);
  };
}
