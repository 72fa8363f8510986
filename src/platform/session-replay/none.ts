import type { SessionReplay } from './types';

export const sessionReplay: SessionReplay = {
  start: async () => {},
  follow() {},
  mark: async (event) => event,
};
