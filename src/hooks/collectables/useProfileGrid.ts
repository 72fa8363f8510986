import { useMemo } from 'react';

import { useGetGridQuery, type GridFragment } from '#/api/oblune/graphql/generated';
import { useInvalidateGetGrid } from '#/hooks/invalidation/useInvalidations';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { getFirstAvailableGridPosition } from '#/transformers/item/gridSlots';
import { transformGrid } from '#/transformers/item/transformGrid';
import type { GridItem } from '#/transformers/item/types';

const known = new WeakMap<GridFragment['vinyls'][number], GridItem>();

/** An item stays the same as long as its record does, so that only what has changed is redrawn. */
function readGrid(record: GridFragment) {
  const grid = transformGrid(record);
  const vinyls = grid.vinyls.map((item, index) => {
    const key = record.vinyls[index]!;
    if (!known.has(key)) known.set(key, item);
    return known.get(key)!;
  });
  return { ...grid, vinyls };
}

/** The active profile's own wall. */
export function useProfileGrid() {
  const profileId = useActiveProfileId();
  const invalidate = useInvalidateGetGrid();
  const { data, ...query } = useGetGridQuery({ profileId: profileId ?? 0 }, { enabled: !!profileId });
  // The editor compares walls by identity.
  const grid = useMemo(() => (data?.grid ? readGrid(data.grid) : undefined), [data]);

  return {
    ...query,
    grid,
    gridId: grid?.gridId,
    /** Includes items without a position of their own. */
    placedIds: grid?.vinyls.map(({ itemReleaseId }) => itemReleaseId) ?? [],
    isGridFull: !!grid && getFirstAvailableGridPosition(grid) === null,
    refetchGrid: () => invalidate(),
  };
}
