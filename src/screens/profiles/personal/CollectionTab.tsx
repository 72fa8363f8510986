import { StyleSheet, View } from 'react-native';

import { PlayableCollectableListItem } from '#/components/collectables/PlayableCollectableListItem';
import { SectionHeader } from '#/components/header/SectionHeader';
import { WaitingRows } from '#/components/placeholders/WaitingRows';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useAudioPlayerController } from '#/hooks/player/useAudioPlayerController';
import { useRouteProfileParams } from '#/hooks/profiles/useRouteProfileParams';
import { useIsPrivateProfile } from '#/hooks/user/useUser';
import { navigateToAlbumItem } from '#/navigation/navigateTo';
import { openInTab } from '#/navigation/openInTab';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { isTrackItem } from '#/transformers/item/itemTypes';
import type { AlbumItem, AnyItem, TrackItem } from '#/transformers/item/types';
import type { PageInputs } from '../pager/PagerPage';
import { PageScrollView } from '../pager/PageScrollView';
import { ProfileSection } from '../ProfileSection';
import { ProfileTabEmptyState } from '../ProfileTabEmptyState';

const SHOWN = 5;

interface Owned {
  /** Missing while the profile loads. */
  ownedTracks?: TrackItem[];
  ownedAlbums?: AlbumItem[];
}

export const CollectionTab = ({ ownedTracks, ownedAlbums, ...page }: PageInputs & Owned) => (
  <PageScrollView {...page}>
    <ProfileCollectionsSection ownedTracks={ownedTracks} ownedAlbums={ownedAlbums} />
  </PageScrollView>
);

/** The first of what somebody has collected: tracks, or albums if there is no track. */
function ProfileCollectionsSection({ ownedTracks, ownedAlbums }: Owned) {
  const { t } = useLocalization();
  const { profileId } = useRouteProfileParams();
  const isPrivateProfile = useIsPrivateProfile(profileId);
  const owned: AnyItem[] | undefined = ownedTracks?.length ? ownedTracks : ownedAlbums;

  if (owned?.length === 0) {
    return (
      <ProfileTabEmptyState
        emoji="🎧"
        title={t('profile.collectionTab.empty.title')}
        description={t('profile.collectionTab.empty.description')}
        isPrivateProfile={isPrivateProfile}
      />
    );
  }

  const showAll = () => {
    Analytics.trackEvent(AnalyticsEvent.PROFILE_COLLECTION_SHOW_ALL_CLICKED);
    openInTab('Collection', { profileId });
  };
  return (
    <ProfileSection>
      <SectionHeader title={t('profile.sections.collection.title')} onShowAllPress={showAll} />
      {owned ? (
        <CollectionSectionList data={owned.slice(0, SHOWN)} />
      ) : (
        <WaitingRows row={<Skeleton height={56} />} count={SHOWN} gap={8} />
      )}
    </ProfileSection>
  );
}

function CollectionSectionList({ data }: { data: AnyItem[] }) {
  const { setPlaylist } = useAudioPlayerController();

  const open = async (item: AnyItem) => {
    if (isTrackItem(item)) {
      const playlist = data.filter(isTrackItem);
      await setPlaylist({ playlist, mode: 'toggle-or-play', activePlayableIdx: playlist.indexOf(item) });
    } else navigateToAlbumItem({ itemId: item.itemId, itemReleaseId: item.itemReleaseId });
    Analytics.trackEvent(AnalyticsEvent.PROFILE_COLLECTION_TRACK_CLICKED);
  };
  return (
    <View style={styles.items}>
      {data.map((item, index) => (
        <PlayableCollectableListItem key={index} item={item} viewAs="release" play={() => open(item)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ items: { gap: 12 } });
