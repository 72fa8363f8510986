import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import Svg, { Defs, RadialGradient, Rect, Stop } from 'react-native-svg';

import { ObluneImage } from '#/components/images/ObluneImage';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useFrame } from '#/platform/frame';
import { useReducedMotion } from '#/platform/reduced-motion';
import { Color } from '#/theme/Color';
import { MainStyles } from '#/theme/layout';
import { generateHslVariants } from '#/transformers/quiz/generateHslVariants';
import type { QuizResult } from '#/transformers/quiz/types';
import { markQuizPlaybackTiming } from '../quizLog';
import { usePlaySoundFromLocalAsset } from '../usePlaySoundFromLocalAsset';
import { GameScreenHeader } from './GameScreenHeader';

const COUNTDOWN = ['3', '2', '1', 'Go'];
const FIRST_AFTER_MS = 300;
const STEP_MS = 1000;
const SOUND_AFTER_MS = 800;

/** The room grows dark towards the game. */
const LIGHT_RADIUS = 0.6;

const FADE = { '0%': { opacity: 0 }, '10%': { opacity: 0 }, '50%': { opacity: 1 }, '100%': { opacity: 1 } };
const ZOOM = {
  '0%': { opacity: 0, transform: [{ scale: 2 }] },
  '10%': { opacity: 0, transform: [{ scale: 1.8 }] },
  '50%': { opacity: 1, transform: [{ scale: 1 }] },
  '100%': { opacity: 1, transform: [{ scale: 1 }] },
};

/** Comes in during the first half of its second, and is replaced by the next. */
const step = (index: number, isStill: boolean): CSSAnimationProperties => ({
  animationName: isStill ? FADE : ZOOM,
  animationDuration: STEP_MS,
  animationDelay: FIRST_AFTER_MS + index * STEP_MS,
  animationTimingFunction: 'linear',
});

interface Props {
  name: string;
  picture: string;
  colour: string;
  bestResult?: QuizResult | null;
  onStartGame(): void;
}

export function GameCountdownLayout({ name, picture, colour, bestResult, onStartGame }: Props) {
  const { t } = useLocalization();
  const { verticalInset } = useVerticalInsets();
  const { width, height } = useFrame();
  const isStill = useReducedMotion();
  const { lighterColor, darkerColor } = generateHslVariants(colour, true);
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
    <View style={[MainStyles.screen, verticalInset]}>
      <Svg style={StyleSheet.absoluteFill} width={width} height={height}>
        <Defs>
          <RadialGradient
            id="countdown-light"
            gradientUnits="userSpaceOnUse"
            cx={width / 2}
            cy={height / 2}
            r={height * LIGHT_RADIUS}
          >
            <Stop offset="0" stopColor={lighterColor} />
            <Stop offset="0.45" stopColor={darkerColor} />
            <Stop offset="1" stopColor={Color.BLACK_90_SOLID} />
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
            <Animated.View key={text} style={[styles.step, step(index, isStill)]}>
              <OBText variant="80ExtendedUltra">{text}</OBText>
            </Animated.View>
          ))}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, paddingHorizontal: 16 },
  picture: { width: 80, height: 80, borderRadius: 40 },
  count: { height: 160, alignSelf: 'stretch' },
  step: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', opacity: 0 },
});
