import { appInfo } from '#/platform/app-info';
import type { TestBridge } from './types';

export type { TestBridge };

type Handles = Record<string, (...args: any[]) => unknown>;

const isOpen = appInfo.extra.isPROD === false;
const handles: Handles = {};

export const testBridge: TestBridge = {
  expose(name, handle) {
    if (isOpen) handles[name] = handle;
  },
  onMissing(load) {
    if (!isOpen) return;
    const findLater =
      (name: string) =>
      async (...args: unknown[]) => {
        await load();
        if (!handles[name]) throw new Error(`Nothing offers the handle "${name}"`);
        return handles[name](...args);
      };
    const oblune = new Proxy(handles, { get: (known, name: string) => known[name] ?? findLater(name) });
    Object.assign(globalThis, { oblune });
  },
};
