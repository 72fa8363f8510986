import { atom } from 'jotai';

import { atomWithStorage } from '#/core/storage/atomWithStorage';
import { OnboardingDataAtom } from '#/states/Onboarding/onboardingAtoms';
import { ActiveProfile } from '#/states/User/userAtoms';
import { formatDateOfBirth } from '#/transformers/formatting/moments';
import {
  calculateAgeFilterRanges,
  DEFAULT_SELECTED_MAX_AGE,
  fitAgesToBirthday,
  getGenderFilterFromGenderArray,
  type HomeFilters,
} from '#/transformers/home/homeFilters';
import type { PrivateProfile } from '#/transformers/profile/types';
import { UsersAge } from '#/transformers/profile/usersAge';

/** The choice holds for the birthday with which it was made. */
const StoredHomeFiltersAtom = atomWithStorage<(HomeFilters & { cacheKey: string }) | null>(
  'home-filters',
  null,
);

const getCacheKey = (profile: PrivateProfile | null) =>
  profile?.birthday ? formatDateOfBirth(profile.birthday) : 'default';

const DefaultHomeFiltersAtom = atom((get): HomeFilters => {
  const profile = get(ActiveProfile);
  if (!profile) return { minAge: UsersAge.MinimumAllowedAge, maxAge: UsersAge.MaximumAllowedAge };

  const preference = profile.matchPreference;
  const { preferenceMatchingGender } = get(OnboardingDataAtom);
  const ranges = calculateAgeFilterRanges(DEFAULT_SELECTED_MAX_AGE, profile.birthday);
  const minAge = preference?.minAge ?? ranges.minSelectableAge;
  const maxAge = Math.min(preference?.maxAge ?? Infinity, ranges.maxSelectableAge);
  const country = preference?.countries?.[0];
  return {
    gender:
      getGenderFilterFromGenderArray(preference?.gender ?? []) ??
      getGenderFilterFromGenderArray(preferenceMatchingGender ? [preferenceMatchingGender] : []),
    minAge,
    // People who prefer somebody older than the usual limit get that.
    maxAge: maxAge > minAge ? maxAge : preference?.maxAge,
    location: country && { country: country.name, countryCode: country.code },
  };
});

export const HomeFiltersAtom = atom(
  (get): HomeFilters => {
    const profile = get(ActiveProfile);
    const stored = get(StoredHomeFiltersAtom);
    const isValid = profile !== null && stored?.cacheKey === getCacheKey(profile);
    const filters = isValid ? stored : get(DefaultHomeFiltersAtom);
    return profile ? fitAgesToBirthday(filters, profile.birthday) : filters;
  },
  (get, set, filters: HomeFilters) =>
    set(StoredHomeFiltersAtom, { ...filters, cacheKey: getCacheKey(get(ActiveProfile)) }),
);
