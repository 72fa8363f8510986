/** A `refetchInterval` for what a screen can't do without, when it offers no way to ask again. */
export const askAgainWhenMissing =
  (milliseconds: number) =>
  ({ state }: { state: { status: string; data?: unknown } }) =>
    state.status === 'error' && state.data === undefined && milliseconds;
