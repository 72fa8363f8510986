import { useState } from 'react';
import { View } from 'react-native';

import { PlayableCollectableListItem } from '#/components/collectables/PlayableCollectableListItem';
import { TemporaryUINotification } from '#/components/notices/TemporaryUINotification';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useAudioPlayerController } from '#/hooks/player/useAudioPlayerController';
import { useGetOwnedPaginatedTrackItemsInfinite } from '#/hooks/profiles/useOwnedItems';
import { useShareItem } from '#/hooks/sharing/useShareItem';
import { requestDownloadLink } from '#/services/collectables/requestDownloadLink';
import { MainStyles } from '#/theme/layout';
import type { TrackItem } from '#/transformers/item/types';
import { TrackMenuButton } from '../TrackMenuButton';
import { useEditModalSheet } from '../useEditModalSheet';
import { OwnedItemsList } from './OwnedItemsList';

export function CollectionTracks({ profileId, isOwn }: { profileId: number; isOwn: boolean }) {
  const { t } = useLocalization();
  const tracks = useGetOwnedPaginatedTrackItemsInfinite({ profileId });
  const { setPlaylist } = useAudioPlayerController();
  const { share } = useShareItem();
  const { openEditModal } = useEditModalSheet();
  const [notice, setNotice] = useState('');

  const requestLink = (itemReleaseId: number) => {
    requestDownloadLink({ itemReleaseId, profileId });
    setNotice(t('library.downloadLinkRequested'));
  };

  const openMenu = (item: TrackItem) => {
    const { itemReleaseId } = item;
    openEditModal({
      item,
      hideDownload: !isOwn,
      onShare: () =>
        void share({
          item,
          deeplinkCampaign: `collection_tracks-${itemReleaseId}`,
          eventData: { item_release_id: itemReleaseId, type: 'Track', screen_source: 'public-profile' },
        }),
      onRequestDownload: isOwn ? () => requestLink(itemReleaseId) : undefined,
    });
  };

  return (
    <View style={MainStyles.fill}>
      <OwnedItemsList
        of={tracks}
        none="empty"
        renderItem={({ item, index }) => (
          <PlayableCollectableListItem
            item={item}
            play={() =>
              setPlaylist({ playlist: tracks.data, activePlayableIdx: index, mode: 'toggle-or-play' })
            }
            trailing={<TrackMenuButton name={item.name} onPress={() => openMenu(item)} />}
          />
        )}
      />
      <TemporaryUINotification theme="light" notification={notice} setNotification={setNotice} />
    </View>
  );
}
