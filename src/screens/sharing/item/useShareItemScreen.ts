import { useCheckProfileItemQuery, useGetSharingItemInformationQuery } from '#/api/oblune/graphql/generated';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { transformSupportedItem } from '#/transformers/item/transformItem';
import type { CollectedItem } from './collectedItem';

interface Input {
  itemReleaseId: number;
  isCollaborator: boolean;
}

export function useShareItemScreen({ itemReleaseId, isCollaborator }: Input) {
  const profileId = useActiveProfileId();
  const owned = useGetSharingItemInformationQuery({ itemReleaseId }, { enabled: itemReleaseId > 0 });
  const record = owned.data?.ownedProfileItemRelease;
  const supported = record && transformSupportedItem(record);
  const itemId = supported?.item.itemId ?? 0;
  // It only decides on the badge, so its failure holds nothing back.
  const check = useCheckProfileItemQuery({ itemId, itemReleaseId }, { enabled: itemId > 0 });

  const read = { ...owned, isPending: owned.isPending || check.isLoading };
  if (!supported || read.isPending) return { ...read, data: owned.data && null };

  const { item, ...support } = supported;
  const topProfileId = check.data?.checkProfileItem?.topSupporter?.profile.id;
  const collected: CollectedItem = {
    item,
    support,
    isCollaborator,
    isBiggestSupporter: topProfileId !== undefined && topProfileId === profileId,
  };
  return { ...read, data: collected };
}
