import { useActiveProfile } from '#/hooks/user/useUser';
import { calculateAgeFilterRanges } from '#/transformers/home/homeFilters';
import { UsersAge } from '#/transformers/profile/usersAge';

export const useGetAgeFilterRanges = (clampMaxAge: number = UsersAge.MaximumAllowedAge) =>
  calculateAgeFilterRanges(clampMaxAge, useActiveProfile()?.birthday);
