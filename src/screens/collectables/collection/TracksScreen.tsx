import {
  PlayableCollectableListItem,
  PlayableCollectableListItemSkeleton,
} from '#/components/collectables/PlayableCollectableListItem';
import { WaitingRows } from '#/components/placeholders/WaitingRows';
import { useAudioPlayerController } from '#/hooks/player/useAudioPlayerController';
import { useGetOwnedPaginatedTrackItemsInfinite } from '#/hooks/profiles/useOwnedItems';
import { useOwnerTitle } from '#/hooks/profiles/useOwnerTitle';
import type { ScreenProps } from '#/navigation/routes';
import { SPACING_VERTICAL } from '#/theme/spacing';
import { OwnedItemsList } from './OwnedItemsList';

/** How many tracks a tap puts into the player. */
const PLAYLIST_SIZE = 10;

/** Every track that somebody owns. A tap plays it and those after it. */
export function TracksScreen({ route }: ScreenProps<'ProfileTracks'>) {
  const { profileId } = route.params;
  const { setPlaylist } = useAudioPlayerController();
  const tracks = useGetOwnedPaginatedTrackItemsInfinite({ profileId });
  useOwnerTitle(profileId);
  return (
    <OwnedItemsList
      of={tracks}
      kind="tracks"
      waiting={<WaitingRows row={PlayableCollectableListItemSkeleton} gap={SPACING_VERTICAL[12]} />}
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
