import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import {
  cancelAnimation,
  Easing,
  ReduceMotion,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { ReText } from '#/components/text/ReText';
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
    secondsLeft.set(
      withTiming(
        0,
        { duration: seconds * 1000, easing: Easing.linear, reduceMotion: ReduceMotion.Never },
        (isFinished) => {
          if (isFinished) scheduleOnRN(tell);
        },
      ),
    );
    return () => cancelAnimation(secondsLeft);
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
