import { StyleSheet, View } from 'react-native';

import { WaitingRows } from '#/components/placeholders/WaitingRows';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { useInvalidatePublicProfile } from '#/hooks/invalidation/useInvalidations';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useGetPublicProfilePage } from '#/hooks/profiles/useGetPublicProfile';
import { useRouteProfileParams } from '#/hooks/profiles/useRouteProfileParams';
import { openInTab } from '#/navigation/openInTab';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import type { StreamedTrack } from '#/transformers/item/itemStream';
import { LoadedSection } from '../ProfileSection';
import { RecentlyPlayedItem } from './RecentlyPlayedItem';
import { usePlayStreams } from './usePlayStreams';

/** What somebody has heard lately on their music service. */
export function ProfileRecentlyPlayedSection() {
  const { t } = useLocalization();
  const { profileId } = useRouteProfileParams();
  const page = useGetPublicProfilePage({ profileId });
  const showAll = () => {
    Analytics.trackEvent(AnalyticsEvent.PROFILE_RECENTLY_PLAYED_SHOW_ALL_CLICKED);
    openInTab('RecentlyPlayed', { profileId });
  };
  return (
    <LoadedSection
      of={{ ...page, data: page.data?.streamed.data }}
      title={t('profile.sections.recentlyPlayed.title')}
      getHeader={() => ({ onShowAllPress: showAll })}
      waiting={<WaitingRows row={<Skeleton height={56} />} count={5} gap={8} />}
    >
      {(streams) => <RecentlyPlayedSectionList streams={streams} />}
    </LoadedSection>
  );
}

function RecentlyPlayedSectionList({ streams }: { streams: StreamedTrack[] }) {
  const { profileId } = useRouteProfileParams();
  const invalidateProfile = useInvalidatePublicProfile();
  const play = usePlayStreams(streams, () => invalidateProfile(profileId));
  return (
    <View style={styles.streams}>
      {streams.map((stream, index) => (
        <RecentlyPlayedItem key={stream.streamId} item={stream} index={index} onPress={play} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ streams: { gap: 12 } });
