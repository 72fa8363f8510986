import { useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';

import { OBCurrency } from '#/components/credits/OBCurrency';
import { RepeatedLinesAnimation } from '#/components/effects/RepeatedLinesAnimation';
import { Artwork } from '#/components/images/Artwork';
import { PressableHighlight } from '#/components/pressables/PressableHighlight';
import { Loaded } from '#/components/placeholders/Loaded';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { SheetScrollView } from '#/components/sheets/SheetScrollView';
import { WithExplicitIcon } from '#/components/tags/WithExplicitIcon';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useAudioPlayerController } from '#/hooks/player/useAudioPlayerController';
import { useGetOwnedPaginatedTrackItems } from '#/hooks/profiles/useOwnedItems';
import { IsReleasePlaying } from '#/states/Player/playbackAtoms';
import { Color } from '#/theme/Color';
import type { TrackItem } from '#/transformers/item/types';

const MOST_TRACKS = 5;

interface Props {
  /** Of the artist. */
  profileId: number;
  selectedTrack: TrackItem | null;
  onSelectTrack(track: TrackItem): void;
}

/** Some tracks of an artist to listen to and choose from. */
export function TracksPreviewList({ profileId, selectedTrack, onSelectTrack }: Props) {
  const { t } = useLocalization();
  const tracks = useGetOwnedPaginatedTrackItems({ profileId, take: MOST_TRACKS });
  return (
    <View style={styles.room}>
      <Loaded
        of={tracks}
        size="section"
        empty={<Placeholder glyph="vinyl" title={t('joinChatRoom.support.noTracks')} />}
      >
        {(all) => (
          <SheetScrollView style={styles.list}>
            {all.map((track) => (
              <TrackPreviewItem
                key={`${track.itemId}-${track.itemReleaseId}`}
                item={track}
                selected={track.itemReleaseId === selectedTrack?.itemReleaseId}
                onSelectTrack={onSelectTrack}
              />
            ))}
          </SheetScrollView>
        )}
      </Loaded>
    </View>
  );
}

interface ItemProps extends Pick<Props, 'onSelectTrack'> {
  item: TrackItem;
  selected: boolean;
}

function TrackPreviewItem({ item, selected, onSelectTrack }: ItemProps) {
  const { setPlaylist } = useAudioPlayerController();
  const playing = useAtomValue(IsReleasePlaying(item.itemReleaseId));
  const press = () => {
    onSelectTrack(item);
    void setPlaylist({ playlist: [item], mode: playing ? 'force-pause' : 'force-play' });
  };
  return (
    <PressableHighlight
      aria-selected={selected}
      aria-label={`${item.name}, ${item.artistName}`}
      onPress={press}
      style={[styles.track, selected && styles.selected]}
    >
      <Artwork uri={item.artwork} imageSize={48} />
      <View style={styles.texts}>
        <View style={styles.name}>
          {playing && <RepeatedLinesAnimation />}
          <WithExplicitIcon isExplicit={item.explicit}>
            <OBText variant="14BoldParagraph" numberOfLines={1} style={styles.shrinking}>
              {item.name}
            </OBText>
          </WithExplicitIcon>
        </View>
        <OBText variant="12RegularParagraph" color={Color.WHITE_50} numberOfLines={1}>
          {item.artistName}
        </OBText>
      </View>
      <OBCurrency.Amount variant="12BoldParagraph" coinSize={8}>
        {item.price}
      </OBCurrency.Amount>
    </PressableHighlight>
  );
}

const styles = StyleSheet.create({
  room: { minHeight: 100 },
  list: { maxHeight: 250, marginHorizontal: -16 },
  track: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 6 },
  selected: { backgroundColor: Color.WHITE_10 },
  texts: { flex: 1, gap: 2 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  shrinking: { flexShrink: 1 },
});
