import { useAtomValue } from 'jotai';
import { useState } from 'react';

import { FriendshipStatus, useActivityTabCountsQuery } from '#/api/oblune/graphql/generated';
import { useAppReopened } from '#/hooks/app-state/useAppState';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { LastActivityTabCountsRefetchedTimestampAtom } from '#/states/Navigation/activityAtoms';

const now = () => new Date().toISOString();

/** The friend requests and profile visitors that came after the person last left the activity tab. */
export function useActivityTabCounts() {
  const profileId = useActiveProfileId();
  const dateFrom = useAtomValue(LastActivityTabCountsRefetchedTimestampAtom);
  const [dateTo, setDateTo] = useState(now);
  useAppReopened(() => setDateTo(now()));

  const { data } = useActivityTabCountsQuery(
    { profileId: profileId ?? 0, dateFrom, dateTo, status: FriendshipStatus.PENDING },
    { enabled: profileId !== undefined && dateFrom < dateTo, staleTime: 60_000 },
  );
  const { friendsCount, viewersCount } = data?.profile ?? {};
  return { friendsCount: friendsCount ?? 0, viewersCount: viewersCount ?? 0 };
}
