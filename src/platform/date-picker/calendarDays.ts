import { addDays } from 'date-fns/addDays';
import { clamp } from 'date-fns/clamp';
import { endOfMonth } from 'date-fns/endOfMonth';
import { getDaysInMonth } from 'date-fns/getDaysInMonth';
import { startOfDay } from 'date-fns/startOfDay';
import { startOfMonth } from 'date-fns/startOfMonth';
import { startOfWeek } from 'date-fns/startOfWeek';

export interface DateLimits {
  minimum: Date;
  maximum: Date;
}

/** The same day in another month or year, or the nearest one that exists and is allowed. */
export function moveTo(
  date: Date,
  change: { year?: number; month?: number; day?: number },
  limits: DateLimits,
) {
  const year = change.year ?? date.getFullYear();
  const month = change.month ?? date.getMonth();
  const lastDay = getDaysInMonth(new Date(year, month));
  const next = new Date(year, month, Math.min(change.day ?? date.getDate(), lastDay));
  return clamp(next, { start: startOfDay(limits.minimum), end: startOfDay(limits.maximum) });
}

/** The weeks that a month touches; days of its neighbours are left out. */
export function weeksOf(month: Date): (Date | null)[][] {
  const weeks: (Date | null)[][] = [];
  for (let day = startOfWeek(startOfMonth(month)); day <= endOfMonth(month); day = addDays(day, 7)) {
    weeks.push(
      Array.from({ length: 7 }, (_, index) => addDays(day, index)).map((date) =>
        date.getMonth() === month.getMonth() ? date : null,
      ),
    );
  }
  return weeks;
}

export const range = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => first + index);
