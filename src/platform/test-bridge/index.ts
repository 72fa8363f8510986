import type { TestBridge } from './types';

export type { TestBridge };

/** What runs the app without a device puts its own bridge there. */
const { walkBridge } = globalThis as { walkBridge?: TestBridge };

export const testBridge: TestBridge = walkBridge ?? { expose: () => {}, onMissing: () => {} };
