import { StyleSheet, View } from 'react-native';

import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import type { MusicFeedSong } from '#/transformers/feed/types';
import { PollTrackSlot } from '../attachments/AttachedTrack';
import { MAX_POLL_TRACKS, MIN_POLL_TRACKS } from './useCreateMusicFeedPostForm';

interface Props {
  tracks: MusicFeedSong[];
  onAdd(): void;
  onRemoveTrack(investorFeedSongId: number): void;
  onRemovePoll(): void;
}

/** The tracks to choose between; the last one may be missing. */
export function PollForm({ tracks, onAdd, onRemoveTrack, onRemovePoll }: Props) {
  const { t } = useLocalization();
  return (
    <View style={styles.column}>
      {Array.from({ length: MAX_POLL_TRACKS }, (_, place) => {
        const track = tracks[place];
        const isOptional = place >= MIN_POLL_TRACKS;
        return (
          <PollTrackSlot
            key={track?.investorFeedSongId ?? `place ${place}`}
            track={track}
            isDashed={isOptional}
            label={t(`addMusicFeedPostStack.pollPost.${isOptional ? 'addMoreTrack' : 'addTrack'}`)}
            onPress={onAdd}
            onRemove={track && (() => onRemoveTrack(track.investorFeedSongId))}
          />
        );
      })}
      <View style={styles.footer}>
        <OBText variant="12RegularParagraph" color={tracks.length > 0 ? Color.WHITE_50 : Color.LOVE_PINK}>
          {t(`addMusicFeedPostStack.pollPost.${tracks.length > 0 ? 'endsIn24h' : 'songPoll'}`)}
        </OBText>
        <PressableOpacity haptic="selection" hitSlop={14} onPress={onRemovePoll}>
          <OBText variant="12RegularParagraph" color={Color.WHITE_50}>
            {t('addMusicFeedPostStack.createPostForm.removePoll')}
          </OBText>
        </PressableOpacity>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 8 },
  footer: { flexDirection: 'row', justifyContent: 'space-between' },
});
