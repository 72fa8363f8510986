import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { useDerivedValue, useSharedValue } from 'react-native-reanimated';

import { ReText } from '#/components/text/ReText';
import { runEvenly } from '#/hooks/animation/runEvenly';
import { useIsInFront } from '#/hooks/app-state/useAppState';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { formatTimeLeft } from '#/utils/formatTimeLeft';

interface Props {
  /** In milliseconds since the epoch. */
  nextLifeAt: number;
  onExpired(): void;
}

const secondsUntil = (moment: number) => Math.max(0, Math.floor((moment - Date.now()) / 1000));

export function QuizLivesCountdown({ nextLifeAt, onExpired }: Props) {
  const { t } = useLocalization();
  const secondsLeft = useSharedValue(secondsUntil(nextLifeAt));
  const text = useDerivedValue(() => formatTimeLeft(Math.ceil(secondsLeft.get())));
  const expire = useEffectEvent(onExpired);
  const isInFront = useIsInFront();

  useEffect(() => {
    // Animations have a clock that stands still while the phone sleeps.
    if (!isInFront) return;
    const seconds = secondsUntil(nextLifeAt);
    const tell = () => expire();
    secondsLeft.set(seconds);
    if (seconds === 0) return tell();
    return runEvenly(secondsLeft, 0, seconds * 1000, tell);
  }, [nextLifeAt, isInFront, secondsLeft]);

  return (
    <ReText
      text={text}
      variant="28ExtendedUltra"
      accessibilityLabel={t('inviteFriendsSheet.musicQuizLives.nextLifeIn')}
      style={styles.figures}
    />
  );
}

const styles = StyleSheet.create({ figures: { textAlign: 'center', fontVariant: ['tabular-nums'] } });
