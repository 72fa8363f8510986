import { growingPause } from '#/utils/growingPause';

/** Every phone has its own pace: those that failed together would otherwise come back together. */
const FIRST_PAUSE_MS = 10_000 * (0.75 + Math.random() / 2);

/** How long to wait before something is asked for again by itself: longer after each failure. */
export const pauseBeforeAsking = (triedBefore: number) => growingPause(triedBefore, FIRST_PAUSE_MS);

interface State {
  status: string;
  data?: unknown;
  errorUpdateCount: number;
}

/** A `refetchInterval` for what a screen can't do without, when it offers no way to ask again. */
export const askAgainWhenMissing = ({ state }: { state: State }) =>
  state.status === 'error' && state.data === undefined && pauseBeforeAsking(state.errorUpdateCount - 1);
