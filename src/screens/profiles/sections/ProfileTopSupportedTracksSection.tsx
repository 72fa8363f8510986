import { StyleSheet, View } from 'react-native';

import {
  ResourceType,
  useGetPublicProfileSupportedItemsQuery,
  type GetPublicProfileSupportedItemsQuery,
} from '#/api/oblune/graphql/generated';
import {
  PlayableCollectableListItem,
  PlayableCollectableListItemSkeleton,
} from '#/components/collectables/PlayableCollectableListItem';
import { OBCurrency } from '#/components/credits/OBCurrency';
import { WaitingRows } from '#/components/placeholders/WaitingRows';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useAudioPlayerController } from '#/hooks/player/useAudioPlayerController';
import { useRouteProfileParams } from '#/hooks/profiles/useRouteProfileParams';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { transformTrackItem } from '#/transformers/item/transformItem';
import { readEach } from '#/transformers/readEach';
import { LoadedSection } from '../ProfileSection';

const TAKE = 5;

/** Albums, and tracks that can't be heard, have no place in the list. */
const selectRankedTracks = ({ publicProfileSupportedItems }: GetPublicProfileSupportedItemsQuery) =>
  readEach(publicProfileSupportedItems.data, ({ item, amountSpent }) =>
    item.type === ResourceType.Track && item.content
      ? { track: transformTrackItem(item), amountPaid: amountSpent }
      : null,
  );

/** The tracks on which somebody has spent most. */
export function ProfileTopSupportedTracksSection() {
  const { t } = useLocalization();
  const { profileId } = useRouteProfileParams();
  const { setPlaylist } = useAudioPlayerController();
  const tracks = useGetPublicProfileSupportedItemsQuery(
    { profileId, take: TAKE },
    { select: selectRankedTracks },
  );
  return (
    <LoadedSection
      of={tracks}
      title={t('profile.sections.topSupported.title')}
      waiting={<WaitingRows row={PlayableCollectableListItemSkeleton} count={TAKE} gap={12} />}
    >
      {(data) => (
        <View style={styles.tracks}>
          {data.map(({ track, amountPaid }, index) => (
            <PlayableCollectableListItem
              key={`${track.hash}-${index}`}
              item={track}
              leading={<OBText variant="14BoldParagraph">{index + 1}</OBText>}
              trailing={<OBCurrency.Amount variant="14BoldParagraph">{amountPaid}</OBCurrency.Amount>}
              play={() => {
                Analytics.trackEvent(AnalyticsEvent.PROFILE_TOP_SUPPORTED_ITEM_CLICKED, {
                  item_release_id: track.itemReleaseId,
                });
                return setPlaylist({ playlist: [track], mode: 'toggle-or-play', activePlayableIdx: 0 });
              }}
            />
          ))}
        </View>
      )}
    </LoadedSection>
  );
}

const styles = StyleSheet.create({ tracks: { gap: 12 } });
