import { StyleSheet, View } from 'react-native';

import { SectionHeader } from '#/components/header/SectionHeader';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { useInvalidatePublicProfile } from '#/hooks/invalidation/useInvalidations';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useGetPublicProfilePage } from '#/hooks/profiles/useGetPublicProfile';
import { useRouteProfileParams } from '#/hooks/profiles/useRouteProfileParams';
import { openInTab } from '#/navigation/openInTab';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import type { StreamedTrack } from '#/transformers/item/itemStream';
import { ProfileSection } from '../ProfileSection';
import { RecentlyPlayedItem } from './RecentlyPlayedItem';
import { usePlayStreams } from './usePlayStreams';

const SKELETONS = 5;

/** What somebody has heard lately on their music service. */
export function ProfileRecentlyPlayedSection() {
  const { t } = useLocalization();
  const { profileId } = useRouteProfileParams();
  const { data: page, isLoading } = useGetPublicProfilePage({ profileId });
  const streams = page?.streamed.data ?? [];
  if (!isLoading && streams.length === 0) return null;

  const showAll = () => {
    if (!profileId) return;
    Analytics.trackEvent(AnalyticsEvent.PROFILE_RECENTLY_PLAYED_SHOW_ALL_CLICKED);
    openInTab('RecentlyPlayed', { profileId });
  };
  return (
    <ProfileSection>
      <SectionHeader title={t('profile.sections.recentlyPlayed.title')} onShowAllPress={showAll} />
      {isLoading ? (
        <View style={styles.loading}>
          {Array.from({ length: SKELETONS }, (_, place) => (
            <Skeleton key={place} height={56} />
          ))}
        </View>
      ) : (
        <RecentlyPlayedSectionList streams={streams} />
      )}
    </ProfileSection>
  );
}

function RecentlyPlayedSectionList({ streams }: { streams: StreamedTrack[] }) {
  const { profileId } = useRouteProfileParams();
  const invalidateProfile = useInvalidatePublicProfile();
  const play = usePlayStreams(streams, () => profileId && invalidateProfile(profileId));
  return (
    <View style={styles.streams}>
      {streams.map((stream, index) => (
        <RecentlyPlayedItem key={stream.streamId} item={stream} index={index} onPress={play} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ loading: { gap: 8 }, streams: { gap: 12 } });
