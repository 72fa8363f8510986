import { createListeners } from '#/platform/observable';
import { testBridge } from '#/platform/test-bridge';
import type { Shortcuts } from './types';

const presses = createListeners<string>();

testBridge.expose('pressShortcut', presses.tell);

/** A page has no icon to press, so only walks do. */
export const shortcuts: Shortcuts = {
  getInitial: async () => null,
  onPress: presses.add,
};
