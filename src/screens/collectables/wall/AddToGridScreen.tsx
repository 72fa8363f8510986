import { useGridOperations } from '#/hooks/collectables/useGridOperations';
import { useProfileGrid } from '#/hooks/collectables/useProfileGrid';
import { useProfileAnalytics } from '#/hooks/profiles/useProfileAnalytics';
import { useActiveProfileId } from '#/hooks/user/useUser';
import type { ScreenProps } from '#/navigation/routes';
import { getFirstAvailableGridPosition } from '#/transformers/item/gridSlots';
import { GridAvailableCollectableItems } from './GridAvailableCollectableItems';
import { usePick } from './usePick';

export function AddToGridScreen({ route }: ScreenProps<'AddToGrid'>) {
  const { position } = route.params;
  const profileId = useActiveProfileId();
  const { add } = useGridOperations();
  const { trackGridItemAddedEvent } = useProfileAnalytics();
  const { grid } = useProfileGrid();
  // The place may have been filled in the meantime.
  const isTaken = grid?.vinyls.some((hanging) => hanging.position === position);
  const free = isTaken ? getFirstAvailableGridPosition(grid) : position;
  const pick = usePick(
    (item) => add({ item, position: free ?? position }),
    ({ itemReleaseId }) => trackGridItemAddedEvent(profileId!, itemReleaseId),
  );
  return <GridAvailableCollectableItems {...pick} />;
}
