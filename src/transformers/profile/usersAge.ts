import { subYears } from 'date-fns/subYears';

export const UsersAge = {
  MinimumAllowedAge: 12,
  MaximumAllowedAge: 120,
  LegalAdultAge: 18,
} as const;

/** The earliest and the latest birthday that can be chosen. */
export const MIN_AGE_DATE = subYears(new Date(), UsersAge.MaximumAllowedAge);
export const MAX_AGE_DATE = subYears(new Date(), UsersAge.MinimumAllowedAge);
