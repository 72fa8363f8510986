import { getTruthyKeys, HomeFilterGenders, type GenderFilter } from '#/transformers/home/homeFilters';

type Gender = (typeof HomeFilterGenders)[number];

/**
 * The selection after a gender was pressed. Selecting all means any, and the last one can't be deselected.
 */
export function toggleGender(wanted: GenderFilter | undefined, gender: Gender): GenderFilter | undefined {
  const next = { ...wanted, [gender]: !wanted?.[gender] };
  const count = getTruthyKeys(next).length;
  if (count === 0) return wanted;
  return count === HomeFilterGenders.length ? undefined : next;
}
