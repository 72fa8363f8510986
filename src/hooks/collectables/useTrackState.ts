import { CheckCollectableStatus, useCheckProfileItemQuery } from '#/api/oblune/graphql/generated';
import { isPreviewCatalogStreamUrl } from '#/hooks/player/playWholeTracks';
import type { ItemState, TrackItem } from '#/transformers/item/types';

const STATES: Partial<Record<CheckCollectableStatus, ItemState>> = {
  [CheckCollectableStatus.PreviewOnly]: 'Preview',
  [CheckCollectableStatus.Unavailable]: 'Unavailable',
};

/** Whether the active profile can hear a track, and the whole of it. */
export function useTrackState(track: TrackItem | null): ItemState {
  const { itemId = 0, itemReleaseId = 0, url, state = 'Available' } = track ?? {};
  const { data: status } = useCheckProfileItemQuery(
    { itemId, itemReleaseId },
    { enabled: itemId > 0, select: ({ checkProfileItem }) => checkProfileItem.status },
  );
  return (status && STATES[status]) ?? (isPreviewCatalogStreamUrl(url) ? 'Preview' : state);
}
