import {
  GetOwnedPaginatedItemsDocument,
  ResourceType,
  useGetGridQuery,
  type GetGridQuery,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { queryClient } from '#/core/query/queryClient';
import { currentSession, isCurrentSession } from '#/core/session/currentSession';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { SessionsAtom, type AutomaticFeedbackTrigger } from '#/states/Feedback/feedbackAtoms';
import { ActiveProfileIdAtom } from '#/states/User/userAtoms';

const getSessionsAmount = () => AppAtomStore.get(SessionsAtom);

async function countCollectedTracks(profileId: number) {
  const variables = { profileId, resource: ResourceType.Track, take: 0 };
  return (await obluneFetch(GetOwnedPaginatedItemsDocument, variables)()).ownedPaginatedItems.total;
}

/** A wall that isn't loaded counts as empty. */
function countPlacedItems(profileId: number) {
  const wall = queryClient.getQueryData<GetGridQuery>(useGetGridQuery.getKey({ profileId }));
  return new Set(wall?.grid?.vinyls.map(({ position }) => position)).size;
}

const checkOf =
  (count: (profileId: number) => number | Promise<number>) =>
  async (threshold: number): Promise<boolean> => {
    const session = currentSession();
    const profileId = AppAtomStore.get(ActiveProfileIdAtom);
    return profileId !== undefined && (await count(profileId)) >= threshold && isCurrentSession(session);
  };

/** For each kind of progress, whether the person has made that much. */
const checks = {
  collected_n_items: checkOf(countCollectedTracks),
  added_n_items_to_grid: checkOf(countPlacedItems),
  n_two_mins_sessions: checkOf(getSessionsAmount),
} satisfies Record<AutomaticFeedbackTrigger, unknown>;

export const useCheckFeedbackCondition = () => checks;
