import { useGridOperations } from '#/hooks/collectables/useGridOperations';
import { useProfileAnalytics } from '#/hooks/profiles/useProfileAnalytics';
import { useActiveProfileId } from '#/hooks/user/useUser';
import type { ScreenProps } from '#/navigation/routes';
import { GridAvailableCollectableItems } from './GridAvailableCollectableItems';
import { usePick } from './usePick';

/** Where a free place of the wall gets its track. */
export function AddToGridScreen({ route }: ScreenProps<'AddToGrid'>) {
  const { position } = route.params;
  const profileId = useActiveProfileId();
  const { add } = useGridOperations();
  const { trackGridItemAddedEvent } = useProfileAnalytics();
  const pick = usePick(
    (item) => add({ item, position }),
    ({ itemReleaseId }) => trackGridItemAddedEvent(profileId!, itemReleaseId),
  );
  return <GridAvailableCollectableItems {...pick} />;
}
