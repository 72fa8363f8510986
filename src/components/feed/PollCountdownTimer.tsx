import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { getPollSecondsLeft } from '#/transformers/feed/pollTime';
import { formatTimeLeft } from '#/utils/formatTimeLeft';

interface Props {
  createdAt: string;
  onExpired(): void;
}

/** A component of its own, so that each second redraws one text and not the poll. */
export function PollCountdownTimer({ createdAt, onExpired }: Props) {
  const { t } = useLocalization();
  const [secondsLeft, setSecondsLeft] = useState(() => getPollSecondsLeft(createdAt));
  const expire = useEffectEvent(onExpired);
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!isFocused) return;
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
  }, [createdAt, isFocused]);

  return (
    <OBText variant="12RegularParagraph" color={Color.WHITE_50} style={styles.time}>
      {secondsLeft > 0
        ? `${t('songPoll.countdownPrefix')} ${formatTimeLeft(secondsLeft)}`
        : t('songPoll.pollEnded')}
    </OBText>
  );
}

const styles = StyleSheet.create({ time: { fontVariant: ['tabular-nums'] } });
