import type { Shortcuts } from './types';

/** A page has no icon to press. */
export const shortcuts: Shortcuts = {
  getInitial: async () => null,
  onPress: () => () => {},
};
