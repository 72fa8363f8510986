import vm from 'node:vm';

import { removeNodeGlobals } from '../globals';

/** A thread with a script engine of its own: what it is handed must be made of its own kinds. */
export interface Runtime {
  global: any;
  Object: ObjectConstructor;
  Array: ArrayConstructor;
  Map: MapConstructor;
  Set: SetConstructor;
  Error: ErrorConstructor;
  RegExp: RegExpConstructor;
}

export interface UiRuntime extends Runtime {
  evaluate(code: string, filename?: string): any;
  /** Copies data over. */
  copy(data: unknown): any;
}

export const createScriptRuntime = (global: any): Runtime => ({
  global,
  Object,
  Array,
  Map,
  Set,
  Error,
  RegExp,
});

export function createUiRuntime(): UiRuntime {
  const context = vm.createContext({});
  const evaluate = (code: string, filename?: string) => vm.runInContext(code, context, { filename });
  removeNodeGlobals(evaluate('globalThis'));
  // Hermes has none on that thread.
  evaluate('delete globalThis.console;');
  const parse = evaluate('JSON.parse');
  const kinds = evaluate('({ Object, Array, Map, Set, Error, RegExp })');
  return {
    ...kinds,
    global: evaluate('globalThis'),
    evaluate,
    copy: (data) => parse(JSON.stringify(data)),
  };
}
