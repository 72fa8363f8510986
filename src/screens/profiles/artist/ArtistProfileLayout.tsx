import { useEffect } from 'react';

import { FeedPostMainType } from '#/api/oblune/graphql/generated';
import { LoggerService } from '#/core/logger/LoggerService';
import { queryClient } from '#/core/query/queryClient';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useRouteProfileParams } from '#/hooks/profiles/useRouteProfileParams';
import { useIsPrivateProfile } from '#/hooks/user/useUser';
import { reportProfileExternalPictureDisplay } from '#/services/AudioPlayerHandler/statisticsReports';
import { HEADER_HEIGHT } from '#/theme/layout';
import type { ArtistProfilePage } from '#/transformers/profile/profilePage';
import { ProfileFrame } from '../ProfileFrame';
import { ARTIST_PROFILE_TABS } from '../tabs';
import { ArtistCover } from './ArtistCover';
import { ArtistFeedPostsTab } from './ArtistFeedPostsTab';
import { ArtistHighlightsTab } from './ArtistHighlightsTab';
import { ARTIST_HEADER_IMAGE_HEIGHT } from './artistMeasures';
import { ArtistMusicTab } from './ArtistMusicTab';
import { ArtistProfilePagerHeader } from './ArtistProfilePagerHeader';

interface Props {
  data?: ArtistProfilePage;
  onRefresh(): unknown;
}

/** An artist's profile: the picture fills the top, with the name on it. */
export function ArtistProfileLayout({ data, onRefresh }: Props) {
  const { t } = useLocalization();
  const { top } = useVerticalInsets();
  const { profileId } = useRouteProfileParams();
  const isPrivateProfile = useIsPrivateProfile(profileId);

  useReportPictureDisplay(profileId);

  const refresh = () => {
    // The artist's own view of the posts is a feed.
    if (isPrivateProfile) {
      const queryKey = [InvalidateQueryKeys.GetMusicFeedPostsByScope, { artistProfileId: profileId }];
      void queryClient.refetchQueries({ queryKey });
    }
    return onRefresh();
  };
  return (
    <ProfileFrame
      data={data}
      onRefresh={refresh}
      items={ARTIST_PROFILE_TABS(t)}
      fadeOutOffset={ARTIST_HEADER_IMAGE_HEIGHT - top - HEADER_HEIGHT}
      renderCover={(inputs) => <ArtistCover {...inputs} picture={data?.picture} />}
      renderHeader={(inputs) => <ArtistProfilePagerHeader {...inputs} data={data} />}
    >
      {[
        (page) => <ArtistHighlightsTab {...page} quizResults={data?.quizResults} />,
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
    </ProfileFrame>
  );
}

function useReportPictureDisplay(artistProfileId: number) {
  useEffect(() => {
    reportProfileExternalPictureDisplay({ profileId: artistProfileId }).catch((error: unknown) =>
      LoggerService.warn('Failed to report profile external picture display', { error, artistProfileId }),
    );
  }, [artistProfileId]);
}
