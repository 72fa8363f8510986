import { appInfo } from '#/platform/app-info';
import type { TestBridge } from './types';

type Handles = Record<string, (...args: any[]) => unknown>;

const page = globalThis as typeof globalThis & { oblune?: Handles };

export const testBridge: TestBridge = {
  expose(name, handle) {
    if (appInfo.extra.isPROD !== false) return;
    page.oblune = { ...page.oblune, [name]: handle };
  },
};
