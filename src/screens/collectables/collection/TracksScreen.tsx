import { PlayableCollectableListItem } from '#/components/collectables/PlayableCollectableListItem';
import { SectionHeader } from '#/components/header/SectionHeader';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useAudioPlayerController } from '#/hooks/player/useAudioPlayerController';
import { useGetOwnedPaginatedTrackItemsInfinite } from '#/hooks/profiles/useOwnedItems';
import { useOwnerTitle } from '#/hooks/profiles/useOwnerTitle';
import type { ScreenProps } from '#/navigation/routes';
import { OwnedItemsList } from './OwnedItemsList';

/** How many tracks a tap puts into the player. */
const PLAYLIST_SIZE = 10;

/** Every track that somebody owns. A tap plays it and those after it. */
export function TracksScreen({ route }: ScreenProps<'ProfileTracks'>) {
  const { profileId } = route.params;
  const { t } = useLocalization();
  const { setPlaylist } = useAudioPlayerController();
  const tracks = useGetOwnedPaginatedTrackItemsInfinite({ profileId });
  useOwnerTitle(profileId);
  return (
    <OwnedItemsList
      of={tracks}
      none="noTracks"
      ListHeaderComponent={<SectionHeader title={t('profile.sections.tracks.title')} />}
      renderItem={({ item, index }) => (
        <PlayableCollectableListItem
          item={item}
          play={() =>
            setPlaylist({ playlist: tracks.data.slice(index, index + PLAYLIST_SIZE), mode: 'force-play' })
          }
        />
      )}
    />
  );
}
