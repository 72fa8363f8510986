import {
  GridAddItemReleaseDocument,
  GridRemoveItemReleaseDocument,
  GridReplaceDocument,
  GridReplaceItemReleaseDocument,
  type GetGridQuery,
  type GetPublicProfilePageQuery,
  type GridItemActionInput,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { queryClient } from '#/core/query/queryClient';
import { operationKey } from '#/core/query/queryKeys';
import { readConfirmed } from '#/core/query/showChange';
import { useUserFeedbackTrigger } from '#/hooks/feedback/useUserFeedbackTrigger';
import { useInvalidatePrivateGrid } from '#/hooks/invalidation/useInvalidations';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { rememberPlace } from '#/navigation/rememberPlace';
import { change, operation, type Change } from '#/services/changes/change';
import { gridChanges } from '#/transformers/item/gridChanges';
import type { TrackItem } from '#/transformers/item/types';
import { patchPage } from '#/transformers/profile/profilePageUpdates';

/** Later changes wait for the answer to this one, so an answer that never comes must not hold them up. */
const IN_TIME = { timeout: 15_000 };

type Update = (cached: GetGridQuery) => GetGridQuery;

const toPlaces = (items: readonly GridItemActionInput[]) =>
  items
    .map(({ itemReleaseId, position }) => ({ itemReleaseId, position }))
    .sort((one, other) => one.position - other.position);

/**
 * Changes the active profile's wall. Each change shows at once. When it fails, it is taken back, and rejects once the
 * person has been told.
 */
export function useGridOperations() {
  const profileId = useActiveProfileId() ?? 0;
  const invalidate = useInvalidatePrivateGrid();
  const { askUserFeedbackIfPossible } = useUserFeedbackTrigger();
  const key = operationKey('GetGrid', { profileId });

  const changeWall = (update: Update, what: Pick<Change<unknown>, 'input' | 'send'>) =>
    change({
      ...what,
      of: 'wall',
      isRepeatable: true,
      show: [
        { key, update },
        {
          key: operationKey('GetPublicProfilePage', { profileId }),
          update: (page: GetPublicProfilePageQuery) =>
            patchPage(page, ({ grid }) => (grid ? update({ grid }) : {})),
        },
      ],
      refresh: () => invalidate(profileId),
    });

  return {
    async add({ item, position }: { item: TrackItem; position: number }) {
      const input = { position, itemReleaseId: item.itemReleaseId };
      const isStillThere = rememberPlace();
      await changeWall(
        (cached) => gridChanges.add(cached, item, position),
        operation(GridAddItemReleaseDocument, { input }, IN_TIME),
      );
      if (isStillThere()) void askUserFeedbackIfPossible('added_n_items_to_grid');
    },

    /** Does nothing when the replaced release isn't on the wall. */
    async replace({ item, replacedItemReleaseId }: { item: TrackItem; replacedItemReleaseId: number }) {
      const replaced = queryClient
        .getQueryData<GetGridQuery>(key)
        ?.grid?.vinyls.find(({ itemReleaseId }) => itemReleaseId === replacedItemReleaseId);
      if (!replaced) return;
      const { position } = replaced;
      await changeWall(
        (cached) => gridChanges.replace(cached, item, position),
        operation(
          GridReplaceItemReleaseDocument,
          { input: { itemReleaseId: item.itemReleaseId, position } },
          IN_TIME,
        ),
      );
    },

    remove: ({ itemReleaseId, position }: GridItemActionInput) =>
      changeWall(
        (cached) => gridChanges.remove(cached, { itemReleaseId, position }),
        operation(GridRemoveItemReleaseDocument, { input: { itemReleaseId, position } }, IN_TIME),
      ),

    /** Rearranges the wall: all its items with their new positions. */
    replaceAll(items: readonly GridItemActionInput[]) {
      const places = toPlaces(items);
      const update: Update = (cached) => gridChanges.replaceAll(cached, places);
      return changeWall(update, {
        input: places,
        send(request) {
          // An earlier change may have been refused, and what it took off hangs there still.
          const wall = readConfirmed<GetGridQuery>(key);
          const itemReleases = wall?.grid ? toPlaces(update(wall).grid.vinyls) : places;
          return obluneFetch(GridReplaceDocument, { input: { itemReleases } }, { ...request, ...IN_TIME })();
        },
      });
    },
  };
}
