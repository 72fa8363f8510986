import type { TestBridge } from './types';

export type { TestBridge };

/** The fake phone puts its own bridge there. */
const { walkBridge } = globalThis as { walkBridge?: TestBridge };

export const testBridge: TestBridge = walkBridge ?? { expose: () => {}, onMissing: () => {} };
