import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { queryClient } from '#/core/query/queryClient';
import { operationKey, profileViewersPagesKey } from '#/core/query/queryKeys';
import { usePullToRefresh } from '#/hooks/lists/usePullToRefresh';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { navigateToProfile } from '#/navigation/navigateTo';
import type { Viewer } from '#/transformers/viewers/viewer';
import { useViewersData } from './useViewersData';

/** Reloads cached data whenever the screen is visited again. */
function useRefetchViewersTabOnFocus() {
  const profileId = useActiveProfileId();
  useFocusEffect(
    useCallback(() => {
      const keys = [
        operationKey('GetTopProfileViewers', { profileId }),
        operationKey('GetProfileViewersCount', { profileId }),
        profileViewersPagesKey(profileId),
      ];
      // At first they are on their way already.
      keys.forEach((queryKey) => void queryClient.refetchQueries({ queryKey }, { cancelRefetch: false }));
    }, [profileId]),
  );
}

export function useViewers() {
  const profileId = useActiveProfileId();
  const viewers = useViewersData();
  const { refreshing, onRefresh: refreshScreen } = usePullToRefresh({
    isPaused: viewers.isPaused,
    refetch: () =>
      Promise.all([
        viewers.refresh(),
        queryClient.refetchQueries({ queryKey: operationKey('GetTopProfileViewers', { profileId }) }),
      ]),
  });
  useRefetchViewersTabOnFocus();
  const goToProfile = ({ profileId: viewerId }: Viewer) => navigateToProfile({ profileId: viewerId });
  return { ...viewers, goToProfile, refreshing, refreshScreen };
}
