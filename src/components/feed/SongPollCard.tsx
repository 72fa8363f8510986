import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PollVoteStatus } from '#/api/oblune/graphql/generated';
import { OBText } from '#/components/text/OBText';
import { useIsInFront } from '#/hooks/app-state/useAppState';
import { useIsListInSight } from '#/hooks/feed/useFeedVideoElection';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { InteractionManager } from '#/platform/loading/InteractionManager';
import { closeSongPoll, voteSongPoll } from '#/services/feed/feedPostActions';
import { Color } from '#/theme/Color';
import { getIsFeedPostOptimistic } from '#/transformers/feed/musicFeedPostType';
import { getPollSecondsLeft, isPollExpiredOnClient } from '#/transformers/feed/pollTime';
import type { SongPoll } from '#/transformers/feed/types';
import { formatTimeLeft } from '#/utils/formatTimeLeft';
import { SongPollOption } from './SongPollOption';

interface Props {
  poll: SongPoll;
  /** When the post was written, from which the poll's day counts. */
  createdAt: string;
  feedPostId: number;
  isReadOnly?: boolean;
}

/** The option with the most votes; the first, if several have as many. */
const findWinner = ({ songs }: SongPoll) => {
  const most = Math.max(...songs.map(({ votes }) => votes));
  return songs.find(({ votes }) => votes === most);
};

export function SongPollCard({ poll, createdAt, feedPostId, isReadOnly = false }: Props) {
  const { t } = useLocalization();
  const isClosed = poll.status === PollVoteStatus.Closed;
  const isOpen = poll.status === PollVoteStatus.Open;
  const isOver = isClosed || isPollExpiredOnClient(createdAt);
  const winner = isClosed ? findWinner(poll) : undefined;

  const isLate = isOver && !isClosed;
  useEffect(() => {
    if (!isLate) return;
    const task = InteractionManager.runAfterInteractions(() => closeSongPoll(feedPostId));
    return () => task.cancel();
  }, [isLate, feedPostId]);

  return (
    <View role="radiogroup" style={styles.column}>
      {poll.songs.map((song) => (
        <SongPollOption
          key={song.feedSongId}
          song={song}
          poll={poll}
          isWinner={song === winner}
          disabled={isReadOnly || isLate || getIsFeedPostOptimistic(feedPostId)}
          onVote={(feedSongId) => voteSongPoll(feedPostId, feedSongId)}
        />
      ))}
      <View style={styles.footer}>
        {!isOpen && poll.totalVotes > 0 && (
          <OBText variant="12RegularParagraph" color={Color.WHITE_50}>
            {t(poll.totalVotes === 1 ? 'songPoll.voteCount' : 'songPoll.voteCountPlural', {
              count: poll.totalVotes,
            })}
            {t('songPoll.footerSeparator')}
          </OBText>
        )}
        {isOver ? (
          <OBText variant="12RegularParagraph" color={Color.WHITE_50}>
            {t('songPoll.pollEnded')}
          </OBText>
        ) : (
          <PollCountdownTimer
            key={createdAt}
            createdAt={createdAt}
            onExpired={() => closeSongPoll(feedPostId)}
          />
        )}
      </View>
    </View>
  );
}

interface CountdownTimerProps {
  createdAt: string;
  onExpired(): void;
}

/** A component of its own, so that each second redraws one text and not the poll. */
function PollCountdownTimer({ createdAt, onExpired }: CountdownTimerProps) {
  const { t } = useLocalization();
  const [secondsLeft, setSecondsLeft] = useState(() => getPollSecondsLeft(createdAt));
  const expire = useEffectEvent(onExpired);
  const isListInSight = useIsListInSight();
  const isSeen = useIsInFront() && isListInSight;

  useEffect(() => {
    if (!isSeen) return;
    const tick = () => {
      const left = getPollSecondsLeft(createdAt);
      setSecondsLeft(left);
      if (left > 0) return;
      clearInterval(timer);
      expire();
    };
    const timer = setInterval(tick, 1000);
    tick();
    return () => clearInterval(timer);
  }, [createdAt, isSeen]);

  return (
    <OBText variant="12RegularParagraph" color={Color.WHITE_50} style={styles.time}>
      {secondsLeft > 0
        ? `${t('songPoll.countdownPrefix')} ${formatTimeLeft(secondsLeft)}`
        : t('songPoll.pollEnded')}
    </OBText>
  );
}

const styles = StyleSheet.create({
  column: { gap: 8 },
  footer: { flexDirection: 'row' },
  time: { fontVariant: ['tabular-nums'] },
});
