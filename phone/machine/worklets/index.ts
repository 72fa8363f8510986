import { later, type Timers } from '../timers';
import type { ViewTree } from '../views/tree';
import { createWorkletsProxy, type Threads } from './proxy';
import { createReanimated } from './reanimated';
import { createScriptRuntime, createUiRuntime } from './runtimes';
import { createPacker, hand, take } from './serializables';

const FRAME_MS = 16;

const versionOf = (name: string) => require(`${name}/package.json`).version as string;
const flagsOf = (name: string) => require(`${name}/src/featureFlags/staticFlags.json`);

interface Options {
  script: any;
  timers: Timers;
  tree: ViewTree;
  crash(message: string, stack?: string): void;
  isStill: boolean;
}

export type Worklets = ReturnType<typeof createWorklets>;

/**
 * The native side of react-native-worklets and Reanimated. The UI thread is a script engine of its own, so that a
 * worklet finds there what it finds on the phone and nothing else.
 */
export function createWorklets({ script, timers, tree, crash, isStill }: Options) {
  const ui = createUiRuntime();
  const threads: Threads = {
    script: createScriptRuntime(script),
    ui,
    crash,
    flags: flagsOf('react-native-worklets'),
    onUi(job) {
      try {
        return job();
      } catch (error: any) {
        crash(`The UI thread threw: ${error?.message ?? error}`, error?.stack);
        return undefined;
      }
    },
  };
  const reanimated = createReanimated({
    ...threads,
    tree,
    later,
    now: timers.now,
    flags: flagsOf('react-native-reanimated'),
  });

  const frames: { next: ((now: number) => void)[] } = { next: [] };
  timers.setInterval(() => {
    const callbacks = frames.next;
    frames.next = [];
    const now = timers.now();
    callbacks.forEach((callback) => threads.onUi(() => callback(now)));
  }, FRAME_MS);

  const packer = createPacker(ui);
  const proxy = createWorkletsProxy(ui, threads);
  Object.assign(ui.global, reanimated.globals, {
    global: ui.global,
    __RUNTIME_KIND: 2,
    __RUNTIME_NAME: 'UI',
    __DEV__: false,
    __workletsModuleProxy: proxy,
    _toString: String,
    _createSerializableHostObject: packer.scalar,
    _createSerializableString: packer.scalar,
    _createSerializableNumber: packer.scalar,
    _createSerializableBoolean: packer.scalar,
    _createSerializableBigInt: packer.scalar,
    _createSerializableUndefined: () => packer.scalar(),
    _createSerializableNull: () => packer.scalar(null),
    _createSerializableArray: packer.array,
    _createSerializableSynchronizable: (value: unknown) => hand(ui, take(value)),
    performance: Object.assign(new ui.Object(), { now: timers.now }),
    _scheduleTimeoutCallback: (delay: number, id: number) =>
      void timers.setTimeout(() => threads.onUi(() => ui.global.__runTimeoutCallback(id)), delay),
    __nativeRequestAnimationFrame: (callback: (now: number) => void) => void frames.next.push(callback),
  });

  return {
    ui: ui.global,
    sendEvent: reanimated.send,
    /** React Native's modules that install the two libraries. */
    modules: {
      WorkletsModule: {
        installTurboModule() {
          Object.assign(script, {
            __RUNTIME_KIND: 1,
            __RUNTIME_NAME: 'React Native',
            __workletsModuleProxy: createWorkletsProxy(threads.script, threads),
            _WORKLETS_VERSION_CPP: versionOf('react-native-worklets'),
          });
          return true;
        },
        start() {},
        toggleSlowAnimationsOnUIRuntime: () => false,
      },
      ReanimatedModule: {
        installTurboModule() {
          Object.assign(script, {
            __reanimatedModuleProxy: reanimated.proxy,
            _REANIMATED_VERSION_CPP: versionOf('react-native-reanimated'),
            _REANIMATED_IS_REDUCED_MOTION: isStill,
          });
          return true;
        },
      },
    },
  };
}
