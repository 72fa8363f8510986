const MINUTE = 60_000;

export interface Clock {
  now(): Date;
  /** A moment before now, as ISO text: `clock.ago({ hours: 2 })`. */
  ago(distance: { minutes?: number; hours?: number; days?: number }): string;
  /** Moves the clock; used by tests of what happens "tomorrow". */
  advance(milliseconds: number): void;
}

export function createClock(): Clock {
  let offset = 0;
  const now = () => new Date(Date.now() + offset);
  return {
    now,
    ago: ({ minutes = 0, hours = 0, days = 0 }) =>
      new Date(now().getTime() - (minutes + hours * 60 + days * 1440) * MINUTE).toISOString(),
    advance: (milliseconds) => {
      offset += milliseconds;
    },
  };
}
