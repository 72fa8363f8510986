import { StyleSheet, View } from 'react-native';

import { ResourceType } from '#/api/oblune/graphql/generated';
import {
  PlayableCollectableListItem,
  PlayableCollectableListItemSkeleton,
} from '#/components/collectables/PlayableCollectableListItem';
import { ObluneImage } from '#/components/images/ObluneImage';
import { WaitingRows } from '#/components/placeholders/WaitingRows';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { WithExplicitIcon } from '#/components/tags/WithExplicitIcon';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useAudioPlayerController } from '#/hooks/player/useAudioPlayerController';
import {
  useGetOwnedPaginatedAlbumItems,
  useGetOwnedPaginatedTrackItems,
} from '#/hooks/profiles/useOwnedItems';
import { useRouteProfileParams } from '#/hooks/profiles/useRouteProfileParams';
import { useReadState } from '#/hooks/query/useReadState';
import { navigateToAlbumItem } from '#/navigation/navigateTo';
import { openInTab } from '#/navigation/openInTab';
import { Color } from '#/theme/Color';
import { formatDate } from '#/transformers/formatting/moments';
import type { AnyItem, TrackItem } from '#/transformers/item/types';
import { ALBUMS_LIST_PREVIEW_LIMIT, TRACKS_LIST_PREVIEW_LIMIT } from '#/transformers/paging/paging';
import type { PageInputs } from '../pager/PagerPage';
import { PageScrollView } from '../pager/PageScrollView';
import { LoadedSection, SectionRow } from '../ProfileSection';

type Tracks = ReturnType<typeof useGetOwnedPaginatedTrackItems>;

export function ArtistMusicTab(page: PageInputs) {
  const { profileId } = useRouteProfileParams();
  const tracks = useGetOwnedPaginatedTrackItems({ profileId, take: TRACKS_LIST_PREVIEW_LIMIT });
  return (
    <PageScrollView {...page} gap={24}>
      <ProfileTopReleasesSection tracks={tracks} />
      <ProfileAlbumsSection />
      <ProfileTracksSection tracks={tracks} />
    </PageScrollView>
  );
}

/** The tracks form one queue, whichever is pressed. */
function usePlay(playlist: TrackItem[]) {
  const { setPlaylist } = useAudioPlayerController();
  return (activePlayableIdx: number) => setPlaylist({ playlist, activePlayableIdx, mode: 'toggle-or-play' });
}

function ProfileTopReleasesSection({ tracks }: { tracks: Tracks }) {
  const { t } = useLocalization();
  const play = usePlay(tracks.data);
  return (
    <LoadedSection
      of={tracks}
      title={t('profile.sections.topReleases.title')}
      waiting={
        <WaitingRows row={PlayableCollectableListItemSkeleton} count={TRACKS_LIST_PREVIEW_LIMIT} gap={12} />
      }
    >
      {(data) => (
        <View style={styles.rows}>
          {data.map((track, index) => (
            <PlayableCollectableListItem
              key={track.hash}
              item={track}
              viewAs="release"
              leading={<OBText variant="14BoldParagraph">{index + 1}</OBText>}
              play={() => play(index)}
            />
          ))}
        </View>
      )}
    </LoadedSection>
  );
}

function ProfileAlbumsSection() {
  const { t } = useLocalization();
  const { profileId } = useRouteProfileParams();
  const albums = useGetOwnedPaginatedAlbumItems({ profileId, take: ALBUMS_LIST_PREVIEW_LIMIT });
  const showAll = () => openInTab('ProfileAlbums', { profileId });
  return (
    <LoadedSection
      of={albums}
      title={t('profile.sections.albums.title')}
      getHeader={({ length }) => ({
        onShowAllPress: length >= ALBUMS_LIST_PREVIEW_LIMIT ? showAll : undefined,
      })}
      waiting={<CoversLoading />}
    >
      {(data) => (
        <PressableCoverList
          items={data}
          onPressItem={({ itemId, itemReleaseId }) => navigateToAlbumItem({ itemId, itemReleaseId })}
        />
      )}
    </LoadedSection>
  );
}

function ProfileTracksSection({ tracks }: { tracks: Tracks }) {
  const { t } = useLocalization();
  const { profileId } = useRouteProfileParams();
  const play = usePlay(tracks.data);
  const showAll = () => openInTab('ProfileTracks', { profileId });
  // The first section says what went wrong.
  if (useReadState(tracks) === 'failed') return null;
  return (
    <LoadedSection
      of={tracks}
      title={t('profile.sections.tracks.title')}
      getHeader={({ length }) => ({
        onShowAllPress: length >= TRACKS_LIST_PREVIEW_LIMIT ? showAll : undefined,
      })}
      waiting={<CoversLoading />}
    >
      {(data) => <PressableCoverList items={data} onPressItem={(_track, index) => void play(index)} />}
    </LoadedSection>
  );
}

interface CoversProps {
  items: AnyItem[];
  onPressItem(item: AnyItem, index: number): void;
}

const PressableCoverList = ({ items, onPressItem }: CoversProps) => (
  <SectionRow>
    {items.map((item, index) => (
      <PressableCoverItem
        key={`${item.itemId}-${item.itemReleaseId}`}
        item={item}
        onPress={() => onPressItem(item, index)}
      />
    ))}
  </SectionRow>
);

function PressableCoverItem({ item, onPress }: { item: AnyItem; onPress(): void }) {
  const { t } = useLocalization();
  const { artwork, name, explicit, releaseDate, resource } = item;
  const year = formatDate(releaseDate, 'yyyy');
  const kind = resource === ResourceType.Album ? 'albums' : 'tracks';
  return (
    <PressableOpacity haptic="soft" onPress={onPress} style={styles.cover}>
      <ObluneImage source={artwork} style={styles.artwork} />
      <WithExplicitIcon isExplicit={explicit}>
        <OBText variant="12BoldParagraph" numberOfLines={1} style={styles.shrink}>
          {name}
        </OBText>
      </WithExplicitIcon>
      {!!year && (
        <OBText variant="12BoldParagraph" color={Color.WHITE_50} numberOfLines={1}>
          {t(`profile.sections.${kind}.year`, { year })}
        </OBText>
      )}
    </PressableOpacity>
  );
}

const CoversLoading = () => (
  <View style={styles.loading}>
    <Skeleton width={COVER} height={COVER} />
    <Skeleton width={COVER} height={COVER} />
  </View>
);

const COVER = 132;

const styles = StyleSheet.create({
  rows: { gap: 12 },
  cover: { width: COVER, gap: 2 },
  artwork: { width: COVER, height: COVER, marginBottom: 6, borderRadius: 12 },
  shrink: { flexShrink: 1 },
  loading: { flexDirection: 'row', gap: 12 },
});
