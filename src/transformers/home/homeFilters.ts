import { Gender } from '#/api/oblune/graphql/generated';
import { getAge } from '#/transformers/formatting/moments';
import { UsersAge } from '#/transformers/profile/usersAge';
import { clamp } from '#/utils/clamp';

export const HomeFilterGenders = ['male', 'female', 'non-binary'] as const;

export type GenderFilter = { [Name in (typeof HomeFilterGenders)[number]]?: boolean };

export interface LocationFilter {
  country: string;
  countryCode: string;
}

/** Whom the home deck shows. */
export interface HomeFilters {
  /** Without it any gender. */
  gender?: GenderFilter;
  minAge: number;
  /** Without it no upper bound. */
  maxAge?: number;
  /** Without it every country. */
  location?: LocationFilter;
}

/** The top of an adult's age slider; who chooses it sets no upper bound. */
export const MAX_AGE_DISPLAY_VALUE = 50;
/** No higher than this unless somebody has chosen it. */
export const DEFAULT_SELECTED_MAX_AGE = 35;

const GENDERS: Record<(typeof HomeFilterGenders)[number], Gender> = {
  male: Gender.MALE,
  female: Gender.FEMALE,
  'non-binary': Gender.NON_BINARY,
};

export const getTruthyKeys = <Key extends string>(record: { [Name in Key]?: unknown }) =>
  (Object.keys(record) as Key[]).filter((key) => record[key]);

/** Nobody chosen means any gender. */
export const getGenderFilterFromGenderArray = (genders: readonly Gender[]): GenderFilter | undefined =>
  genders.length > 0
    ? Object.fromEntries(HomeFilterGenders.map((name) => [name, genders.includes(GENDERS[name])]))
    : undefined;

export const GenderFilterMapper = (filter?: GenderFilter): Gender[] | undefined =>
  filter && getTruthyKeys(filter).map((name) => GENDERS[name]);

export interface AgeFilterRanges {
  age: number;
  isAdult: boolean;
  minSelectableAge: number;
  maxSelectableAge: number;
  /** The smallest distance between both ends. */
  minimumGap: number;
}

/** Adults meet adults, minors those of about their own age. Somebody without a birthday counts as 18. */
export function calculateAgeFilterRanges(clampMaxAge: number, birthday?: Date | null): AgeFilterRanges {
  const age = birthday ? getAge(birthday) : UsersAge.LegalAdultAge;
  const isAdult = age >= UsersAge.LegalAdultAge;
  return {
    age,
    isAdult,
    minSelectableAge: isAdult ? UsersAge.LegalAdultAge : Math.max(UsersAge.MinimumAllowedAge, age - 1),
    maxSelectableAge: isAdult ? clampMaxAge : age + 1,
    minimumGap: isAdult ? 3 : 1,
  };
}

/** Keeps the ages within what somebody may choose today, however long ago they were chosen. */
export function fitAgesToBirthday(filters: HomeFilters, birthday?: Date | null): HomeFilters {
  const { isAdult, minSelectableAge, maxSelectableAge, minimumGap } = calculateAgeFilterRanges(
    UsersAge.MaximumAllowedAge,
    birthday,
  );
  const minAge = clamp(filters.minAge, minSelectableAge, maxSelectableAge - minimumGap);
  const isOpen = isAdult && filters.maxAge === undefined;
  const maxAge = isOpen
    ? undefined
    : clamp(filters.maxAge ?? maxSelectableAge, minAge + minimumGap, maxSelectableAge);
  return { ...filters, minAge, maxAge };
}
