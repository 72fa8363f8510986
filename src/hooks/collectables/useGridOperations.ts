import {
  GridAddItemReleaseDocument,
  GridRemoveItemReleaseDocument,
  GridReplaceDocument,
  GridReplaceItemReleaseDocument,
  useGetGridQuery,
  type GetGridQuery,
  type GridItemActionInput,
} from '#/api/oblune/graphql/generated';
import { obluneFetch, type RequestOptions } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { queryClient } from '#/core/query/queryClient';
import { useUserFeedbackTrigger } from '#/hooks/feedback/useUserFeedbackTrigger';
import { useInvalidatePrivateGrid } from '#/hooks/invalidation/useInvalidations';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { change } from '#/services/changes/change';
import { gridChanges } from '#/transformers/item/gridChanges';
import type { TrackItem } from '#/transformers/item/types';

/** Later changes wait for the answer to this one, so an answer that never comes must not hold them up. */
const IN_TIME = { timeout: 15_000 };

interface WallChange {
  /** Shows the change before the backend has confirmed it. */
  update(cached: GetGridQuery): GetGridQuery;
  send(request: RequestOptions): Promise<unknown>;
  /** The log message of a failure. */
  failure: string;
  variables: object;
}

/** Changes the active profile's wall. Each change shows at once, and is taken back when the backend refuses it. */
export function useGridOperations() {
  const profileId = useActiveProfileId();
  const invalidate = useInvalidatePrivateGrid();
  const { askUserFeedbackIfPossible } = useUserFeedbackTrigger();

  const changeWall = async ({ update, send, failure, variables }: WallChange) => {
    if (!profileId) throw new Error('Nobody is signed in');
    try {
      await change({
        of: 'wall',
        input: variables,
        show: [{ key: useGetGridQuery.getKey({ profileId }), update }],
        send,
        refresh: () => invalidate(profileId),
        failure: null,
      });
    } catch (error) {
      LoggerService.error(failure, { error, variables });
      throw error;
    }
  };

  return {
    async add({ item, position }: { item: TrackItem; position: number }) {
      const input = { position, itemReleaseId: item.itemReleaseId };
      await changeWall({
        update: (cached) => gridChanges.add(cached, item, position),
        send: (request) => obluneFetch(GridAddItemReleaseDocument, { input }, { ...request, ...IN_TIME })(),
        failure: 'Grid add failed',
        variables: input,
      });
      void askUserFeedbackIfPossible('added_n_items_to_grid');
    },

    /** Does nothing when the replaced release isn't on the wall. */
    async replace({ item, replacedItemReleaseId }: { item: TrackItem; replacedItemReleaseId: number }) {
      const key = useGetGridQuery.getKey({ profileId: profileId ?? 0 });
      const replaced = queryClient
        .getQueryData<GetGridQuery>(key)
        ?.grid?.vinyls.find(({ itemReleaseId }) => itemReleaseId === replacedItemReleaseId);
      if (!replaced) return;
      const input = { itemReleaseId: item.itemReleaseId, position: replaced.position };
      await changeWall({
        update: (cached) => gridChanges.replace(cached, item, replaced.position),
        send: (request) =>
          obluneFetch(GridReplaceItemReleaseDocument, { input }, { ...request, ...IN_TIME })(),
        failure: 'Grid replace failed',
        variables: input,
      });
    },

    remove({ itemReleaseId, position }: GridItemActionInput) {
      const input = { itemReleaseId, position };
      return changeWall({
        update: (cached) => gridChanges.remove(cached, input),
        send: (request) =>
          obluneFetch(GridRemoveItemReleaseDocument, { input }, { ...request, ...IN_TIME })(),
        failure: 'Grid remove failed',
        variables: input,
      });
    },

    /** Rearranges the wall: all its items with their new positions. */
    replaceAll(items: readonly GridItemActionInput[]) {
      const itemReleases = items
        .map(({ itemReleaseId, position }) => ({ itemReleaseId, position }))
        .sort((one, other) => one.position - other.position);
      return changeWall({
        update: (cached) => gridChanges.replaceAll(cached, itemReleases),
        send: (request) =>
          obluneFetch(GridReplaceDocument, { input: { itemReleases } }, { ...request, ...IN_TIME })(),
        failure: 'Grid reorder failed',
        variables: { itemReleases },
      });
    },
  };
}
