import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { differenceInYears } from 'date-fns/differenceInYears';
import { format } from 'date-fns/format';
import { formatDistanceStrict } from 'date-fns/formatDistanceStrict';
import type { Locale } from 'date-fns';

import { getTranslation } from '#/localization/translator';

type Moment = Date | string | number;

export const isReadable = (moment: Moment) => !Number.isNaN(new Date(moment).getTime());

/** Nothing for a date that can't be read: one record must not take its whole screen down. */
export const formatDate = (date: Moment, pattern: string) => (isReadable(date) ? format(date, pattern) : '');

const UNIT_LETTERS = { xSeconds: 's', xMinutes: 'm', xHours: 'h', xDays: 'd', xMonths: 'mo', xYears: 'y' };

export type DistanceUnit = keyof typeof UNIT_LETTERS;

interface DateDistance {
  date: Moment;
  suffix?: string;
  /** Distances in these units read "Just now". */
  justNowTokens?: DistanceUnit[];
}

/** The distance between a moment and now, in one whole unit: `5m`, or `3d ago` with a suffix. */
export function formatDateDistance({ date, suffix = '', justNowTokens = ['xSeconds'] }: DateDistance) {
  if (!isReadable(date)) return '';
  const formatDistance = (unit: DistanceUnit, count: number) => {
    if (justNowTokens.includes(unit)) return getTranslation('common.justNow');
    return `${count}${UNIT_LETTERS[unit]}${suffix && ` ${suffix}`}`;
  };
  // By a clock that is slow, what has just happened lies ahead. Without "Just now", it is a moment to wait for.
  const moment = justNowTokens.length > 0 ? Math.min(Number(new Date(date)), Date.now()) : date;
  return formatDistanceStrict(moment, Date.now(), { locale: { formatDistance } as unknown as Locale });
}

/** The days and hours left: `1d 4h`. */
export function timeUntil(moment: Moment) {
  const now = Date.now();
  if (new Date(moment).getTime() < now) return '0h';

  const minutes = differenceInMinutes(moment, now);
  const days = Math.floor(minutes / 1440);
  const hours = Math.round((minutes % 1440) / 60);
  return [days > 0 && `${days}d`, hours > 0 && `${hours}h`].filter(Boolean).join(' ');
}

export const formatSecondsAsXmin = (seconds: number) => `${Math.floor(seconds / 60)}min`;

export const getAge = (birthday: Moment) => differenceInYears(Date.now(), birthday);

export const formatDateOfBirth = (date: Moment) => format(date, 'yyyy-MM-dd');

/** The calendar day that the moment has in UTC, which is how the backend sends a birthday. */
export function toCalendarDate(moment: Moment) {
  if (!isReadable(moment)) return null;
  const date = new Date(moment);
  return new Date(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate());
}
