import { getTruthyKeys, HomeFilterGenders, type GenderFilter } from '#/transformers/home/homeFilters';

type Gender = (typeof HomeFilterGenders)[number];

/** What is wanted once a gender has been pressed. All of them are the same as any, and the last one stays. */
export function toggleGender(wanted: GenderFilter | undefined, gender: Gender): GenderFilter | undefined {
  const next = { ...wanted, [gender]: !wanted?.[gender] };
  const count = getTruthyKeys(next).length;
  if (count === 0) return wanted;
  return count === HomeFilterGenders.length ? undefined : next;
}
