import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import { useBlockStatus } from '#/hooks/profiles/useBlockStatus';
import { useGetPublicProfilePage } from '#/hooks/profiles/useGetPublicProfile';
import { useTrackProfileView } from '#/hooks/profiles/useTrackProfileView';
import { useReadState } from '#/hooks/query/useReadState';
import type { ScreenProps } from '#/navigation/routes';
import { ArtistProfileLayout } from './artist/ArtistProfileLayout';
import { PagerProfileLayout } from './personal/PagerProfileLayout';
import { ProfileBlockedLayout } from './ProfileBlockedLayout';
import { ArtistProfileErrorLayout, ProfileErrorLayout, ProfileGoneLayout } from './ProfileErrorLayout';
import { useRefetchPrivateProfileTabOnFocus, useRefetchProfileQueries } from './useRefetchProfileQueries';

/** Anybody's profile, the user's own as well. */
export function ProfileScreen({ route, navigation }: ScreenProps<'Profile'>) {
  const { profileId, handle, isArtist: isExpectedArtist = false } = route.params;
  const query = useGetPublicProfilePage({ profileId });
  const { data: page } = query;
  const state = useReadState(query);
  const refetchProfile = useRefetchProfileQueries();
  const { isBlockedByMe, isBlockingMe } = useBlockStatus(page?.blockStatus);
  const isArtist = page?.isArtist ?? isExpectedArtist;
  const title = handle || page?.handle;
  const loadedId = page?.id;

  useRefetchPrivateProfileTabOnFocus();
  useAddProfileViewOnMount(loadedId);
  useFocusEffect(
    useCallback(() => {
      if (title) navigation.setOptions({ title });
      if (loadedId) navigation.setParams({ profileId: loadedId, isArtist });
    }, [navigation, title, loadedId, isArtist]),
  );

  if (!page && query.isSuccess) return <ProfileGoneLayout />;
  if (state === 'failed') {
    const ErrorLayout = isArtist ? ArtistProfileErrorLayout : ProfileErrorLayout;
    return <ErrorLayout retry={query.refetch} />;
  }
  if (page && (isBlockedByMe || isBlockingMe)) return <ProfileBlockedLayout profile={page} />;

  const refresh = () => refetchProfile(profileId);
  return isArtist ? (
    <ArtistProfileLayout key={profileId} data={page?.isArtist ? page : undefined} onRefresh={refresh} />
  ) : (
    <PagerProfileLayout
      key={profileId}
      data={page?.isArtist === false ? page : undefined}
      onRefresh={refresh}
    />
  );
}

/** Once for each opened profile, whatever the page then shows. */
function useAddProfileViewOnMount(viewedProfileId?: number) {
  const { trackProfilePublicView } = useTrackProfileView();
  useEffect(() => {
    if (viewedProfileId) trackProfilePublicView({ viewedProfileId });
  }, [viewedProfileId, trackProfilePublicView]);
}
