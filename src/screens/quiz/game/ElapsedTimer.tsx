import { useEffect, useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDerivedValue, useFrameCallback, useSharedValue } from 'react-native-reanimated';

import { ReText } from '#/components/text/ReText';
import { LoggerService } from '#/core/logger/LoggerService';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { createStopwatch, type Stopwatch } from '#/utils/createStopwatch';
import { padDigits } from '#/utils/padDigits';

export type ElapsedTimerHandle = Pick<Stopwatch, 'start' | 'stop' | 'now'>;

const toText = (milliseconds: number) => {
  'worklet';
  const minutes = padDigits((milliseconds / 60_000) % 60);
  return `${minutes}:${padDigits((milliseconds / 1000) % 60)}.${padDigits(milliseconds % 1000, 3)}`;
};

/** The frames only show the time: what counts is the stopwatch, which no dropped frame can hold up. */
export function ElapsedTimer({ timerRef }: { timerRef: Ref<ElapsedTimerHandle> }) {
  const { t } = useLocalization();
  const [stopwatch] = useState(createStopwatch);
  const startedAt = useSharedValue(0);
  const elapsed = useSharedValue(0);
  const text = useDerivedValue(() => toText(elapsed.get()));
  // Frames and `performance.now()` share one clock, in the browser as on Android.
  const frames = useFrameCallback(({ timestamp }) => {
    elapsed.set(Math.max(0, timestamp - startedAt.get()));
  }, false);

  useImperativeHandle(timerRef, () => ({
    start() {
      stopwatch.start();
      startedAt.set(stopwatch.startedAt()!);
      frames.setActive(true);
    },
    stop(at) {
      frames.setActive(false);
      const counted = stopwatch.stop(at);
      elapsed.set(counted);
      return counted;
    },
    now: stopwatch.now,
  }));

  useEffect(() => () => LoggerService.info('[Quiz] ElapsedTimer component cleanup'), []);

  return (
    <View style={styles.pill}>
      <ReText
        text={text}
        variant="14MonoButton"
        maxFontSizeMultiplier={1}
        color={Color.BLACK_90_SOLID}
        accessibilityLabel={t('labels.elapsedTime')}
        style={styles.text}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    width: 100,
    height: 34,
    borderRadius: 20,
    justifyContent: 'center',
    backgroundColor: Color.WHITE_95_SOLID,
  },
  text: { width: 100, textAlign: 'center' },
});
