import type { TestBridge } from './types';

export type { TestBridge };

export const testBridge: TestBridge = { expose: () => {}, onMissing: () => {} };
