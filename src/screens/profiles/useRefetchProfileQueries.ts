import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { queryClient } from '#/core/query/queryClient';
import {
  InvalidateQueryKeys as Keys,
  operationKey,
  OWN_PROFILE_FEED_POSTS_INFINITE_TAG,
  PUBLIC_PROFILE_FEED_POSTS_INFINITE_TAG,
} from '#/core/query/queryKeys';
import { useActiveProfileId } from '#/hooks/user/useUser';

/** Everything that a profile's page shows. Queries that were never loaded are left alone. */
const keysOf = (profileId: number) => [
  operationKey('GetPublicProfilePage', { profileId }),
  operationKey('GetPublicProfile', { profileId }),
  operationKey('GetProfileViewersCount', { profileId }),
  [Keys.GetPublicProfileItemStreams, { profileId }],
  [Keys.GetPublicProfileSupportedArtists, { profileId }],
  [Keys.GetPublicProfileSupportedItems, { profileId }],
  [Keys.GetOwnedPaginatedItems, { profileId }],
  [Keys.GetPublicProfileArtistSupporters, { profileId }],
  [Keys.GetPublicProfileGrids, { profileId }],
  [Keys.GetMusicFeedPosts, OWN_PROFILE_FEED_POSTS_INFINITE_TAG, { profileId }],
  [Keys.GetPublicProfileFeedPosts, PUBLIC_PROFILE_FEED_POSTS_INFINITE_TAG, { profileId }],
  [Keys.GetProfileFeedPostReplies, { authorProfileId: profileId }],
];

const refetchProfile = (profileId?: number | null) => {
  if (profileId) keysOf(profileId).forEach((queryKey) => void queryClient.refetchQueries({ queryKey }));
};

export const useRefetchProfileQueries = () => refetchProfile;

/** Looking at a profile also brings one's own up to date. */
export function useRefetchPrivateProfileTabOnFocus() {
  const profileId = useActiveProfileId();
  useFocusEffect(useCallback(() => refetchProfile(profileId), [profileId]));
}
