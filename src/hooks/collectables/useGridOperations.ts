import {
  GridAddItemReleaseDocument,
  GridRemoveItemReleaseDocument,
  GridReplaceDocument,
  GridReplaceItemReleaseDocument,
  useGetGridQuery,
  type GetGridQuery,
  type GridItemActionInput,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { createChangeQueue } from '#/core/query/createChangeQueue';
import { queryClient } from '#/core/query/queryClient';
import { useUserFeedbackTrigger } from '#/hooks/feedback/useUserFeedbackTrigger';
import { useInvalidatePrivateGrid } from '#/hooks/invalidation/useInvalidations';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { gridChanges } from '#/transformers/item/gridChanges';
import type { TrackItem } from '#/transformers/item/types';

/** Later changes wait for the answer to this one, so an answer that never comes must not hold them up. */
const IN_TIME = { timeout: 15_000 };

/** The wall outlives its screens: a change that is sent while one closes has to find those before it. */
const queues = new Map<number, ReturnType<typeof createChangeQueue<GetGridQuery>>>();

function queueOf(profileId: number, refresh: () => void) {
  const queue = queues.get(profileId) ?? createChangeQueue(useGetGridQuery.getKey({ profileId }), refresh);
  queues.set(profileId, queue);
  return queue;
}

interface Change {
  /** Shows the change before the backend has confirmed it. */
  update(cached: GetGridQuery): GetGridQuery;
  send(): Promise<unknown>;
  /** The log message of a failure. */
  failure: string;
  variables: object;
}

/** Changes the active profile's wall. Each change shows at once, and is taken back when the backend refuses it. */
export function useGridOperations() {
  const profileId = useActiveProfileId();
  const invalidate = useInvalidatePrivateGrid();
  const { askUserFeedbackIfPossible } = useUserFeedbackTrigger();

  const change = async ({ update, send, failure, variables }: Change) => {
    if (!profileId) throw new Error('Nobody is signed in');
    try {
      await queueOf(profileId, () => invalidate(profileId))({ update, send });
    } catch (error) {
      LoggerService.error(failure, { error, variables });
      throw error;
    }
  };

  return {
    async add({ item, position }: { item: TrackItem; position: number }) {
      const input = { position, itemReleaseId: item.itemReleaseId };
      await change({
        update: (cached) => gridChanges.add(cached, item, position),
        send: obluneFetch(GridAddItemReleaseDocument, { input }, IN_TIME),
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
      await change({
        update: (cached) => gridChanges.replace(cached, item, replaced.position),
        send: obluneFetch(GridReplaceItemReleaseDocument, { input }, IN_TIME),
        failure: 'Grid replace failed',
        variables: input,
      });
    },

    remove({ itemReleaseId, position }: GridItemActionInput) {
      const input = { itemReleaseId, position };
      return change({
        update: (cached) => gridChanges.remove(cached, input),
        send: obluneFetch(GridRemoveItemReleaseDocument, { input }, IN_TIME),
        failure: 'Grid remove failed',
        variables: input,
      });
    },

    /** Rearranges the wall: all its items with their new positions. */
    replaceAll(items: readonly GridItemActionInput[]) {
      const itemReleases = items
        .map(({ itemReleaseId, position }) => ({ itemReleaseId, position }))
        .sort((one, other) => one.position - other.position);
      return change({
        update: (cached) => gridChanges.replaceAll(cached, itemReleases),
        send: obluneFetch(GridReplaceDocument, { input: { itemReleases } }, IN_TIME),
        failure: 'Grid reorder failed',
        variables: { itemReleases },
      });
    },
  };
}
