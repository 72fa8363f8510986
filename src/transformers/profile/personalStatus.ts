import type { PersonalStatusFragment, ProfilePersonalStatusFragment } from '#/api/oblune/graphql/generated';
import { formatDateDistance } from '#/transformers/formatting/moments';
import type { PersonalStatus } from './types';

export const transformProfilePersonalStatus = ({
  displayText,
  setAt,
}: ProfilePersonalStatusFragment): PersonalStatus => ({
  displayText,
  setAt,
  formattedSetAt: formatDateDistance({ date: setAt }),
});

export const transformPersonalStatusOptions = (options: PersonalStatusFragment[]) =>
  options.map(({ displayText }) => displayText);
