import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useEarnPageQuery } from '#/api/oblune/graphql/generated';
import { queryClient } from '#/core/query/queryClient';
import { operationKey } from '#/core/query/queryKeys';
import { usePullToRefresh } from '#/hooks/lists/usePullToRefresh';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { refreshCredits } from '#/services/currency/refreshCredits';
import { transformEarnPageQuery } from '#/transformers/credits/earnPage';

export function useEarnPageScreenData() {
  const profileId = useActiveProfileId();
  const query = useEarnPageQuery(
    { profileId: profileId ?? 0 },
    { enabled: profileId !== undefined, gcTime: 0, select: transformEarnPageQuery },
  );
  const { refreshing: isRefreshing, onRefresh: refresh } = usePullToRefresh({
    refetch: refreshCredits,
    isPaused: query.isPaused,
  });
  return { ...query, refresh, isRefreshing };
}

/** What was done elsewhere in the app shows when the person comes back. */
export function useRefetchEarnTabOnFocus() {
  const profileId = useActiveProfileId();
  useFocusEffect(
    useCallback(() => {
      if (profileId === undefined) return;
      void queryClient.refetchQueries({ queryKey: operationKey('EarnPage') });
      void queryClient.refetchQueries({
        queryKey: operationKey('GetSpendableProfileBalances', { profileId }),
      });
    }, [profileId]),
  );
}
