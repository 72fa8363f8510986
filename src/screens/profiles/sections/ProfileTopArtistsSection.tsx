import {
  useGetPublicProfileSupportedArtistsQuery,
  type GetPublicProfileSupportedArtistsQuery,
} from '#/api/oblune/graphql/generated';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useRouteProfileParams } from '#/hooks/profiles/useRouteProfileParams';
import { navigateToProfile } from '#/navigation/navigateTo';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { LoadedSection } from '../ProfileSection';
import { RankedProfiles, WaitingRankedItems } from './ProfileRankedItem';

const TAKE = 5;

const selectArtists = ({ publicProfileSupportedArtists }: GetPublicProfileSupportedArtistsQuery) =>
  publicProfileSupportedArtists.data;

/** The artists on whom somebody has spent most. */
export function ProfileTopArtistsSection() {
  const { t } = useLocalization();
  const { profileId } = useRouteProfileParams();
  const artists = useGetPublicProfileSupportedArtistsQuery(
    { profileId, take: TAKE },
    { select: selectArtists },
  );
  return (
    <LoadedSection
      of={artists}
      title={t('profile.sections.topArtists.title')}
      waiting={<WaitingRankedItems />}
    >
      {(data) => (
        <RankedProfiles
          supports={data}
          getLabel={({ name }) => name}
          onPress={({ id, isArtist }) => {
            navigateToProfile({ profileId: id, isArtist });
            Analytics.trackEvent(AnalyticsEvent.PROFILE_TOP_ARTIST_CLICKED, { profile_id: id });
          }}
        />
      )}
    </LoadedSection>
  );
}
