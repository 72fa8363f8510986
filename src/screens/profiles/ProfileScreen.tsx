import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import { useBlockStatus } from '#/hooks/profiles/useBlockStatus';
import { useGetPublicProfilePage } from '#/hooks/profiles/useGetPublicProfile';
import { useTrackProfileView } from '#/hooks/profiles/useTrackProfileView';
import type { ScreenProps } from '#/navigation/routes';
import { ArtistProfileLayout } from './artist/ArtistProfileLayout';
import { PagerProfileLayout } from './personal/PagerProfileLayout';
import { ProfileBlockedLayout } from './ProfileBlockedLayout';
import { ArtistProfileErrorLayout, ProfileErrorLayout } from './ProfileErrorLayout';
import { useRefetchPrivateProfileTabOnFocus, useRefetchProfileQueries } from './useRefetchProfileQueries';

/** Anybody's profile, the user's own as well. */
export function ProfileScreen({ route, navigation }: ScreenProps<'Profile'>) {
  const { profileId, handle, isArtist: isExpectedArtist = false } = route.params;
  const { data: page, isError, isLoading, refetch } = useGetPublicProfilePage({ profileId });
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

  // Without a connection the request waits; and there may be no such profile.
  if (isError || (!page && !isLoading)) {
    const ErrorLayout = isArtist ? ArtistProfileErrorLayout : ProfileErrorLayout;
    return <ErrorLayout retry={refetch} />;
  }
  if (page && (isBlockedByMe || isBlockingMe)) return <ProfileBlockedLayout profile={page} />;

  const refresh = () => refetchProfile(profileId);
  return isArtist ? (
    <ArtistProfileLayout
      key={profileId}
      data={page?.isArtist ? page : undefined}
      isLoading={isLoading}
      onRefresh={refresh}
    />
  ) : (
    <PagerProfileLayout
      key={profileId}
      data={page?.isArtist === false ? page : undefined}
      isLoading={isLoading}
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
