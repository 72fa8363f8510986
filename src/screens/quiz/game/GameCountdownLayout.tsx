import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import Svg, { Defs, RadialGradient, Rect, Stop } from 'react-native-svg';

import { ObluneImage } from '#/components/images/ObluneImage';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useFrame } from '#/platform/frame';
import { Color } from '#/theme/Color';
import type { QuizResult } from '#/transformers/quiz/types';
import { markQuizPlaybackTiming } from '../quizLog';
import { usePlaySoundFromLocalAsset } from '../usePlaySoundFromLocalAsset';
import { GameScreenHeader } from './GameScreenHeader';

const COUNTDOWN = ['3', '2', '1', 'Go'];
const FIRST_AFTER_MS = 300;
const STEP_MS = 1000;
const SOUND_AFTER_MS = 800;

/** Fades and scales in during the first half of its second, and is replaced by the next. */
const step = (index: number): CSSAnimationProperties => ({
  animationName: {
    '0%': { opacity: 0, transform: [{ scale: 2 }] },
    '10%': { opacity: 0, transform: [{ scale: 1.8 }] },
    '50%': { opacity: 1, transform: [{ scale: 1 }] },
    '100%': { opacity: 1, transform: [{ scale: 1 }] },
  },
  animationDuration: STEP_MS,
  animationDelay: FIRST_AFTER_MS + index * STEP_MS,
  animationTimingFunction: 'linear',
});

interface Props {
  name: string;
  picture: string;
  bestResult: QuizResult | null;
  onStartGame(): void;
}

export function GameCountdownLayout({ name, picture, bestResult, onStartGame }: Props) {
  const { t } = useLocalization();
  const { verticalInset } = useVerticalInsets();
  const { width, height } = useFrame();
  const playSound = usePlaySoundFromLocalAsset(require('#/assets/audios/music-quiz/countdown.mp3'));
  const sound = useEffectEvent(playSound);
  const start = useEffectEvent(onStartGame);

  useEffect(() => {
    markQuizPlaybackTiming('quiz.countdown_started');
    const timers = [
      setTimeout(() => void sound(), SOUND_AFTER_MS),
      setTimeout(() => start(), FIRST_AFTER_MS + COUNTDOWN.length * STEP_MS),
    ];
    return () => timers.forEach(clearTimeout);
  }, []);

  return (
    <View style={[styles.screen, verticalInset]}>
      <Svg style={StyleSheet.absoluteFill} width="100%" height="100%">
        <Defs>
          <RadialGradient
            id="countdown-light"
            gradientUnits="userSpaceOnUse"
            cx={width / 2}
            cy={height / 2}
            r={height / 2}
          >
            <Stop offset="0" stopColor="#00FF3C" />
            <Stop offset="1" stopColor={Color.BLACK} />
          </RadialGradient>
        </Defs>
        <Rect width="100%" height="100%" fill="url(#countdown-light)" />
      </Svg>
      <GameScreenHeader bestResult={bestResult} />
      <View style={styles.middle}>
        <ObluneImage source={picture} style={styles.picture} />
        <OBText variant="16BoldParagraph" align="center">
          {t('musicQuiz.game.countdown.quizLabel', { artistName: name })}
        </OBText>
        <OBText variant="24ExtendedUltra">{t('musicQuiz.game.countdown.getReadyLabel')}</OBText>
        <View style={styles.count}>
          {COUNTDOWN.map((text, index) => (
            <Animated.View key={text} style={[styles.step, step(index)]}>
              <OBText variant="80ExtendedUltra">{text}</OBText>
            </Animated.View>
          ))}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.BLACK },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, paddingHorizontal: 16 },
  picture: { width: 80, height: 80, borderRadius: 40 },
  count: { height: 160, alignSelf: 'stretch' },
  step: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', opacity: 0 },
});
