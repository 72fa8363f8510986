import { useGridOperations } from '#/hooks/collectables/useGridOperations';
import type { ScreenProps } from '#/navigation/routes';
import { GridAvailableCollectableItems } from './GridAvailableCollectableItems';
import { usePick } from './usePick';

export function ReplaceGridItemScreen({ route }: ScreenProps<'ReplaceGridItem'>) {
  const { itemReleaseId: replacedItemReleaseId } = route.params;
  const { replace } = useGridOperations();
  const pick = usePick((item) => replace({ item, replacedItemReleaseId }));
  return <GridAvailableCollectableItems {...pick} />;
}
