import { StyleSheet, View } from 'react-native';

import { useGetPublicProfileSupportedArtistsQuery } from '#/api/oblune/graphql/generated';
import { SectionHeader } from '#/components/header/SectionHeader';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useRouteProfileParams } from '#/hooks/profiles/useRouteProfileParams';
import { navigateToProfile } from '#/navigation/navigateTo';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { ProfileSection, SectionRow } from '../ProfileSection';
import { ProfileRankedItem } from './ProfileRankedItem';

const TAKE = 5;

/** The artists on whom somebody has spent most. */
export function ProfileTopArtistsSection() {
  const { t } = useLocalization();
  const { profileId = 0 } = useRouteProfileParams();
  const { data, isLoading } = useGetPublicProfileSupportedArtistsQuery(
    { profileId, take: TAKE },
    { enabled: profileId > 0 },
  );
  if (isLoading) return <TopArtistsSectionLoading />;
  const artists = data?.publicProfileSupportedArtists.data ?? [];
  if (artists.length === 0) return null;
  return (
    <ProfileSection>
      <SectionHeader title={t('profile.sections.topArtists.title')} />
      <SectionRow>
        {artists.map(({ supportId, amountSpent, profile }, index) => (
          <ProfileRankedItem
            key={supportId}
            rank={index + 1}
            picture={profile.picture ?? null}
            handle={profile.handle}
            avatarColourMix={profile.avatarColourMix}
            label={profile.name}
            amountSpent={amountSpent}
            onPress={() => {
              navigateToProfile({ profileId: profile.id, isArtist: profile.isArtist });
              Analytics.trackEvent(AnalyticsEvent.PROFILE_TOP_ARTIST_CLICKED, { profile_id: profile.id });
            }}
          />
        ))}
      </SectionRow>
    </ProfileSection>
  );
}

const TopArtistsSectionLoading = () => (
  <ProfileSection>
    <Skeleton width={200} height={27} />
    <View style={styles.loading}>
      {[0, 1, 2].map((place) => (
        <Skeleton key={place} width={100} height={100} radius="round" />
      ))}
    </View>
  </ProfileSection>
);

const styles = StyleSheet.create({ loading: { flexDirection: 'row', gap: 16, marginTop: 16 } });
