import { subYears } from 'date-fns/subYears';

import { formatNumber } from '#/transformers/formatting/numbers';
import type { AnyProfile } from './types';
import { UsersAge } from './usersAge';

/** Pictures that ship with the app. */
const DEFAULT_COVERS: readonly number[] = [
  require('#/assets/images/default_cover_1.webp'),
  require('#/assets/images/default_cover_2.webp'),
  require('#/assets/images/default_cover_3.webp'),
];

export const ProfileUtils = {
  /** The profile's own cover, or one of the app's. */
  calculatedCover(profile?: Pick<AnyProfile, 'id' | 'cover' | 'coverColour'> | null) {
    const { id = 0, cover, coverColour } = profile ?? {};
    return { cover: cover && coverColour ? cover : DEFAULT_COVERS[id % DEFAULT_COVERS.length]! };
  },

  isUnderAge: (birthday?: Date | string | null) =>
    Boolean(birthday) && new Date(birthday!) > subYears(new Date(), UsersAge.MinimumAllowedAge),

  formatStatisticsNumber: formatNumber,
};
