import { testBridge } from '#/platform/test-bridge';
import type { Shortcuts } from './types';

const listeners = new Set<(id: string) => void>();

testBridge.expose('pressShortcut', (id: string) => [...listeners].forEach((listener) => listener(id)));

/** A page has no icon to press, so only walks do. */
export const shortcuts: Shortcuts = {
  getInitial: async () => null,
  onPress(listener) {
    const entry = (id: string) => listener(id);
    listeners.add(entry);
    return () => void listeners.delete(entry);
  },
};
