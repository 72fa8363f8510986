const DAY_MS = 86_400_000;

const dayOf = (time: string) => Math.floor(Date.parse(time) / DAY_MS);

/** How many days in a row, by the UTC calendar, somebody has written here. */
export function getStreakCount(
  streakCount: number | null | undefined,
  lastMessageDate: string | null | undefined,
  now: string,
  includeToday: boolean,
): number {
  const base = includeToday ? 1 : 0;
  if (!streakCount || !lastMessageDate) return base;

  const daysSince = dayOf(now) - dayOf(lastMessageDate);
  if (daysSince === 0) return streakCount;
  return daysSince === 1 ? streakCount + base : base;
}

interface Habits {
  streak_count?: number;
  last_message_date?: string;
}

/** What is shown of a streak: it lasts until a whole day has passed without a message. */
export const getCurrentStreak = ({ streak_count, last_message_date }: Habits = {}) =>
  getStreakCount(streak_count, last_message_date, new Date().toISOString(), false);
