import { randomUUID } from 'node:crypto';
import { TextDecoder, TextEncoder } from 'node:util';

import { configure } from '@testing-library/dom';

// On a busy machine, one second isn't enough.
configure({ asyncUtilTimeout: 5000 });

// What a browser has and jsdom lacks.
Object.assign(globalThis, { TextDecoder, TextEncoder });

window.matchMedia ??= (query: string) =>
  ({
    matches: false,
    media: query,
    addEventListener() {},
    removeEventListener() {},
    addListener() {},
    removeListener() {},
  }) as never;

globalThis.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

globalThis.crypto.randomUUID ??= randomUUID;
