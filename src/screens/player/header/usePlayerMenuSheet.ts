import { ResourceType } from '#/api/oblune/graphql/generated';
import { useMoreOptionsSheet, type MoreOption } from '#/components/collectables/useMoreOptionsSheet';
import { useGetItemIncludingRelations } from '#/hooks/collectables/useGetItem';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useShareItem } from '#/hooks/sharing/useShareItem';
import { navigateToAlbumItem, navigateToProfile } from '#/navigation/navigateTo';
import { useMainPlayer } from '../MainPlayerProvider';

const SOURCE = 'player-menu';

/** Leads from the track in focus to its album and its artist, or out of the app. */
export function usePlayerMenuSheet() {
  const { t } = useLocalization();
  const { openMoreOptionsSheet, closeMoreOptionsSheet, expandMoreOptionsSheet } = useMoreOptionsSheet();
  const { share } = useShareItem();
  const { debouncedFocusedPlayableItem: track, mainCollaborator: artist } = useMainPlayer();
  const { item } = useGetItemIncludingRelations({
    itemId: track?.itemId,
    itemReleaseId: track?.itemReleaseId,
  });
  const album = item?.albums[0];

  const viewAlbum: MoreOption | null = album?.itemId
    ? {
        name: t('player.menu.viewAlbum'),
        icon: 'album',
        onPress: () =>
          closeMoreOptionsSheet(() =>
            navigateToAlbumItem({ itemId: album.itemId, itemReleaseId: album.itemReleaseId }),
          ),
      }
    : null;
  const viewArtist: MoreOption = {
    name: t('player.menu.viewArtist'),
    icon: 'music',
    onPress: () => {
      if (!artist) return;
      closeMoreOptionsSheet(() => navigateToProfile({ profileId: artist.profileId, isArtist: true }));
    },
  };
  const shareTrack: MoreOption = {
    name: t('player.menu.share'),
    icon: 'share',
    onPress: () => {
      if (!track) return;
      const { itemReleaseId } = track;
      void share({
        item: track,
        deeplinkCampaign: `${SOURCE}-${itemReleaseId}`,
        eventData: { item_release_id: itemReleaseId, type: ResourceType.Track, screen_source: SOURCE },
      });
    },
  };

  return {
    onMenuOpen: () =>
      openMoreOptionsSheet({ options: [...(viewAlbum ? [viewAlbum] : []), viewArtist, shareTrack] }),
    closeMoreOptionsSheet,
    expandMoreOptionsSheet,
  };
}
