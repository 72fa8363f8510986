import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { FeedPostMainType } from '#/api/oblune/graphql/generated';
import { FootFade } from '#/components/navigation/FootFade';
import { LoggerService } from '#/core/logger/LoggerService';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useRouteProfileParams } from '#/hooks/profiles/useRouteProfileParams';
import { useRefetchQuery } from '#/hooks/query/useAppQueryClient';
import { useIsAdminRoleLevel, useIsPrivateProfile } from '#/hooks/user/useUser';
import { reportProfileExternalPictureDisplay } from '#/services/AudioPlayerHandler/statisticsReports';
import { Color } from '#/theme/Color';
import { HEADER_HEIGHT } from '#/theme/layout';
import type { ArtistProfilePage } from '#/transformers/profile/profilePage';
import { MIN_PAGE_HEIGHT, PagerWithHeader } from '../pager/PagerWithHeader';
import { ProfileCoverRefreshIndicator } from '../ProfileCoverRefreshIndicator';
import { ProfileScreenHeader } from '../ProfileScreenHeader';
import { ARTIST_PROFILE_TABS } from '../tabs';
import { useGuardedRefresh } from '../useGuardedRefresh';
import { ArtistCover } from './ArtistCover';
import { ArtistFeedPostsTab } from './ArtistFeedPostsTab';
import { ArtistHighlightsTab } from './ArtistHighlightsTab';
import { ARTIST_HEADER_IMAGE_HEIGHT } from './artistMeasures';
import { ArtistMusicTab } from './ArtistMusicTab';
import { ArtistProfilePagerHeader } from './ArtistProfilePagerHeader';

interface Props {
  data?: ArtistProfilePage;
  isLoading: boolean;
  onRefresh?(): unknown;
}

/** An artist's profile: the picture fills the top, with the name on it. */
export function ArtistProfileLayout({ data, isLoading, onRefresh }: Props) {
  const { t } = useLocalization();
  const { top } = useVerticalInsets();
  const { profileId } = useRouteProfileParams();
  const isPrivateProfile = useIsPrivateProfile(profileId);
  const isAdmin = useIsAdminRoleLevel();
  const scrollY = useSharedValue(0);
  const { refetchQuery } = useRefetchQuery();
  const refresh = useGuardedRefresh(() => {
    // The artist's own view of the posts is a feed.
    if (isPrivateProfile) {
      refetchQuery([InvalidateQueryKeys.GetMusicFeedPostsByScope, { artistProfileId: profileId }], true);
    }
    return onRefresh?.();
  });
  const overlayShowEndPoint = ARTIST_HEADER_IMAGE_HEIGHT - top - HEADER_HEIGHT;

  useReportPictureDisplay(profileId);

  return (
    <View style={styles.screen}>
      <ArtistCover picture={data?.picture} scrollY={scrollY} fadeOutOffset={overlayShowEndPoint} />
      <ProfileScreenHeader
        profileId={data?.id}
        handle={data?.handle}
        blockStatus={data?.blockStatus}
        coverImage={data?.picture}
        isPrivateProfile={isPrivateProfile}
        isAdmin={isAdmin}
        scrollY={scrollY}
        overlayShowEndPoint={overlayShowEndPoint}
      />
      <PagerWithHeader
        items={ARTIST_PROFILE_TABS(t)}
        isHeaderReady={!isLoading}
        scrollY={scrollY}
        onRefresh={refresh.onRefresh}
        minPageHeight={MIN_PAGE_HEIGHT}
        renderHeader={({ setMinimumHeight }) => (
          <ArtistProfilePagerHeader
            data={data}
            isLoading={isLoading}
            isPrivateProfile={isPrivateProfile}
            setMinimumHeight={setMinimumHeight}
            scrollY={scrollY}
            fadeOutOffset={overlayShowEndPoint}
          />
        )}
      >
        {[
          (page) => (
            <ArtistHighlightsTab {...page} quizResults={data?.quizResults} isLoadingProfile={isLoading} />
          ),
          (page) => (
            <ArtistFeedPostsTab
              {...page}
              profileId={profileId}
              mainType={FeedPostMainType.REVIEW}
              emptyStateVariant="reviews"
            />
          ),
          (page) => (
            <ArtistFeedPostsTab
              {...page}
              profileId={profileId}
              mainType={FeedPostMainType.POST}
              emptyStateVariant="posts"
            />
          ),
          (page) => <ArtistMusicTab {...page} />,
        ]}
      </PagerWithHeader>
      <ProfileCoverRefreshIndicator scrollY={scrollY} isRefreshing={refresh.isRefreshing} />
      <FootFade />
    </View>
  );
}

function useReportPictureDisplay(artistProfileId?: number) {
  useEffect(() => {
    if (!artistProfileId) return;
    reportProfileExternalPictureDisplay({ profileId: artistProfileId }).catch((error: unknown) =>
      LoggerService.warn('Failed to report profile external picture display', { error, artistProfileId }),
    );
  }, [artistProfileId]);
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Color.BLACK_90_SOLID } });
