import { readFileSync } from 'node:fs';
import vm from 'node:vm';

import type { Device } from './Device';
import engineBuiltins from './engineBuiltins.json';

/** What every object of its kind has, and V8's length of a stack, without which its errors tell nothing. */
const KEPT = ['constructor', 'prototype', 'length', 'name', 'arguments', 'caller', 'stackTraceLimit'];

/**
 * Leaves a script what it finds on a phone: what else Node's engine offers would hide a fault. The list is what
 * Hermes answers to `Object.getOwnPropertyNames`, and what Android adds to it.
 */
export function removeNodeGlobals(script: any) {
  for (const [path, names] of Object.entries(engineBuiltins)) {
    const owner = path.split('.').reduce((at, key) => at?.[key], script);
    const kept = new Set([...KEPT, ...names.split(' ')]);
    for (const name of owner ? Object.getOwnPropertyNames(owner) : []) {
      if (!kept.has(name)) Reflect.deleteProperty(owner, name);
    }
  }
  limitParsing(script);
}

/** Dates as in ISO 8601, in HTTP's headers, and as `toString` writes them. */
const KNOWN_DATE =
  /^\s*([+-]?\d{4,6}(-\d\d(-\d\d)?)?([T ]\d\d:\d\d(:\d\d(\.\d+)?)?\s?(Z|[+-]\d\d:?\d\d)?)?|(Mon|Tue|Wed|Thu|Fri|Sat|Sun),? .+)\s*$/;
const UNKNOWN_PATTERN = /\(\?[a-z]*(-[a-z]+)?:/;

/** Node understands more dates and patterns. */
function limitParsing(script: any) {
  const { Date, RegExp, SyntaxError } = script;
  const isStrange = (value: unknown) => typeof value === 'string' && !KNOWN_DATE.test(value);
  const { parse } = Date;
  Date.parse = (text: string) => (isStrange(text) ? NaN : parse(text));
  script.Date = new Proxy(Date, {
    construct: (Known, args, target) =>
      Reflect.construct(Known, args.length === 1 && isStrange(args[0]) ? [NaN] : args, target),
  });
  const check = ([pattern, flags]: unknown[]) => {
    const modifier = UNKNOWN_PATTERN.exec(typeof pattern === 'string' ? pattern : '')?.[0];
    if ((modifier && modifier !== '(?:') || String(flags ?? '').includes('v')) {
      throw new SyntaxError(`Invalid RegExp: /${pattern}/${flags ?? ''}`);
    }
  };
  script.RegExp = new Proxy(RegExp, {
    construct: (Known, args, target) => (check(args), Reflect.construct(Known, args, target)),
    apply: (Known, self, args) => (check(args), Reflect.apply(Known, self, args)),
  });
}

/** An error's first lines tell enough; the rest lists every component above it. */
const MOST_LINES = 12;
const LEVELS = ['log', 'info', 'warn', 'error'];

/** Where the script's console ends. */
function createLoggingHook({ world, log }: Device) {
  return (message: string, level: number) => {
    const text = message.split('\n').slice(0, MOST_LINES).join('\n');
    log(`${LEVELS[level]}: ${text}`);
    if (LEVELS[level] === 'error') world.errors.push(text);
  };
}

type Factory = () => Record<string, (...args: any[]) => void>;

/** Gives the script what React Native's C++ gives it. Returns how native code calls the script's modules. */
export function addNativeGlobals(device: Device, findModule: (name: string) => any) {
  const { script, fabric, timers, scriptTimers } = device;
  const factories = new Map<string, Factory>();
  const callable = new Map<string, ReturnType<Factory>>();
  Object.assign(script, {
    global: script,
    window: script,
    self: script,
    __DEV__: false,
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, factory: Factory) => void factories.set(name, factory),
    __turboModuleProxy: findModule,
    nativeModuleProxy: new Proxy(
      {},
      { get: (_target, name) => (typeof name === 'string' ? findModule(name) : undefined) },
    ),
    nativeFabricUIManager: fabric,
    nativePerformanceNow: timers.now,
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({
      bubblingEventTypes: {},
      directEventTypes: {},
    }),
    nativeLoggingHook: createLoggingHook(device),
    __nativeComponentRegistry__hasComponent: () => true,
    HermesInternal: {
      hasPromise: () => true,
      enablePromiseRejectionTracker() {},
    },
    setTimeout: scriptTimers.setTimeout,
    clearTimeout: scriptTimers.clearTimeout,
    setInterval: scriptTimers.setInterval,
    clearInterval: scriptTimers.clearInterval,
    requestAnimationFrame: (callback: (now: number) => void) =>
      scriptTimers.setTimeout(() => callback(timers.now()), 16),
    cancelAnimationFrame: scriptTimers.clearTimeout,
  });
  return (name: string) => {
    if (!callable.has(name)) callable.set(name, factories.get(name)!());
    return callable.get(name)!;
  };
}

export const runBundle = (file: string) =>
  vm.runInThisContext(readFileSync(file, 'utf8'), { filename: 'index.android.bundle' });
