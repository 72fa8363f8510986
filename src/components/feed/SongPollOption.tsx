import { StyleSheet, View } from 'react-native';

import { PollVoteStatus, SongPollVoteStatus } from '#/api/oblune/graphql/generated';
import { ObluneImage } from '#/components/images/ObluneImage';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useActiveProfile } from '#/hooks/user/useUser';
import { transition, TransitionView } from '#/platform/transitions';
import { Color } from '#/theme/Color';
import type { SongPoll, SongPollSong } from '#/transformers/feed/types';

interface Props {
  song: SongPollSong;
  poll: SongPoll;
  isWinner: boolean;
  disabled: boolean;
  onVote(feedSongId: number): void;
}

const GROWTH = transition(['transform'], 600);

/** A song to vote for; once the person has voted, or the poll is over, it shows its share. */
export function SongPollOption({ song, poll: { status, totalVotes }, isWinner, disabled, onVote }: Props) {
  const showResults = status !== PollVoteStatus.Open;
  const isVoted = song.status === SongPollVoteStatus.Voted;
  const share = totalVotes > 0 ? song.votes / totalVotes : 0;
  const percent = `${Math.round(share * 100)}%`;
  const isInert = disabled || showResults;
  return (
    <PressableOpacity
      accessibilityLabel={[song.name, song.artistName, ...(showResults ? [percent] : [])].join(', ')}
      role="radio"
      aria-checked={isVoted}
      haptic="selection"
      disabled={isInert}
      onPress={isInert ? undefined : () => onVote(song.feedSongId)}
      style={[styles.option, isVoted && styles.voted]}
    >
      <TransitionView style={[styles.bar, GROWTH, { transform: [{ scaleX: showResults ? share : 0 }] }]} />
      <View style={[styles.content, isVoted && styles.votedContent]}>
        <ObluneImage source={song.image} style={styles.artwork} />
        <View style={styles.texts}>
          <OBText variant="14BoldParagraph" numberOfLines={1}>
            {song.name}
          </OBText>
          <OBText variant="12RegularParagraph" color={Color.WHITE_50} numberOfLines={1}>
            {song.artistName}
          </OBText>
        </View>
        {showResults && (
          <View style={styles.result}>
            {isVoted && <VoterAvatar />}
            <OBText
              variant="14BoldParagraph"
              color={isVoted || isWinner ? Color.WHITE_95_SOLID : Color.WHITE_50}
              style={styles.percent}
            >
              {percent}
            </OBText>
          </View>
        )}
      </View>
    </PressableOpacity>
  );
}

function VoterAvatar() {
  const profile = useActiveProfile();
  return profile?.picture ? (
    <ObluneImage source={profile.picture} transition={0} style={styles.voter} />
  ) : (
    <View style={[styles.voter, { backgroundColor: `hsl(${profile?.avatarColourMix ?? 0}, 60%, 50%)` }]} />
  );
}

const styles = StyleSheet.create({
  option: {
    borderWidth: 1,
    borderColor: Color.WHITE_20,
    borderRadius: 12,
    borderCurve: 'continuous',
    overflow: 'hidden',
  },
  voted: { borderWidth: 2, borderColor: Color.WHITE_95_SOLID },
  bar: { ...StyleSheet.absoluteFill, transformOrigin: 'left', backgroundColor: Color.WHITE_10 },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
  },
  // Less padding makes up for the thicker border, so that nothing moves.
  votedContent: { padding: 11 },
  artwork: { width: 48, height: 48, borderRadius: 4 },
  texts: { flex: 1, gap: 2 },
  result: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  percent: { fontVariant: ['tabular-nums'] },
  voter: { width: 18, height: 18, borderRadius: 9 },
});
