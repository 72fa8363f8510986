import { useGetGridQuery, type GetGridQuery } from '#/api/oblune/graphql/generated';
import { useInvalidateGetGrid } from '#/hooks/invalidation/useInvalidations';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { getFirstAvailableGridPosition } from '#/transformers/item/gridSlots';
import { transformGrid } from '#/transformers/item/transformGrid';

const selectGrid = ({ grid }: GetGridQuery) => transformGrid(grid);

/** The active profile's own wall. */
export function useProfileGrid() {
  const profileId = useActiveProfileId();
  const invalidate = useInvalidateGetGrid();
  const { data: grid, ...query } = useGetGridQuery(
    { profileId: profileId ?? 0 },
    { enabled: !!profileId, select: selectGrid },
  );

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
