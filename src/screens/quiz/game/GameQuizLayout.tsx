import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { ObluneImage } from '#/components/images/ObluneImage';
import { AnimatedRadialBackground } from './AnimatedRadialBackground';
import { GameScreenHeader } from './GameScreenHeader';
import { OptionsList } from './OptionsList';
import { OBText } from '#/components/text/OBText';
import { LoggerService } from '#/core/logger/LoggerService';
import { isSmallDevice } from '#/hooks/layout/deviceSize';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useHandleGoBack } from '#/hooks/navigation/useHandleGoBack';
import { alert } from '#/platform/dialogs';
import { Color } from '#/theme/Color';
import type { GeneratedQuiz, GradientQuizSubject } from '#/transformers/quiz/types';
import { useQuizGame } from './useQuizGame';

const GLOW = { startColor: 'rgba(4, 255, 79, 0)', endColor: 'rgba(4, 255, 255, 0.3)' };

const END_GAME = 0;

/** Below the header's mark, which the glow leaves free. */
const SECTION_TOP = 42;

interface Props {
  quiz: GeneratedQuiz;
  subject: GradientQuizSubject;
  onComplete(result: { score: number; timeSpentMilliseconds: number }): void;
}

export function GameQuizLayout({ quiz, subject, onComplete }: Props) {
  const { questions } = quiz;
  const { picture, colour } = quiz.subject;
  const { t } = useLocalization();
  const navigation = useNavigation();
  const { top, verticalInset } = useVerticalInsets();
  const { timer, isSounding, ...game } = useQuizGame({ quiz, subject, onComplete });
  const questionsLeft = questions.length - game.index;
  const isAsking = useRef(false);

  const askToQuit = async () => {
    if (isAsking.current) return;
    isAsking.current = true;
    const buttons = [{ text: 'End game' }, { text: 'Cancel', style: 'cancel' as const }];
    const answer = await alert({ title: 'Are you sure you to quit?', buttons });
    isAsking.current = false;
    // The game continued, and may be over: then there is nothing left to quit.
    if (answer === END_GAME && timer.current) navigation.goBack();
  };
  const close = () => {
    LoggerService.info('[Quiz] Closed or abandoned', { quizId: quiz.quizId });
    void askToQuit();
  };
  useHandleGoBack(() => {
    void askToQuit();
    return true;
  });

  return (
    <View style={[styles.screen, verticalInset]}>
      <GameScreenHeader timerRef={timer} close={close} />
      <View pointerEvents="none" style={[styles.top, { top: isSmallDevice() ? 0 : top + SECTION_TOP }]}>
        <AnimatedRadialBackground size={180} animate={isSounding} inner={GLOW} outer={GLOW}>
          <ObluneImage source={picture} style={[styles.picture, { backgroundColor: colour }]} />
        </AnimatedRadialBackground>
        <OBText
          variant="28ExtendedUltra"
          align="center"
          numberOfLines={1}
          adjustsFontSizeToFit
          maxFontSizeMultiplier={1}
          style={styles.name}
        >
          {subject.name}
        </OBText>
        <OBText color={Color.WHITE_80}>{t('musicQuiz.game.quiz.title')}</OBText>
      </View>
      <View style={styles.bottom}>
        <OptionsList questions={questions} {...game} />
        <OBText align="center" color={Color.WHITE_50}>
          {t('musicQuiz.game.quiz.questionsLeft', { questionsLeft }, { count: questionsLeft })}
        </OBText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'space-between', backgroundColor: Color.BLACK_90_SOLID },
  top: { position: 'absolute', left: 16, right: 16, alignItems: 'center' },
  picture: { width: 80, height: 80, borderRadius: 40 },
  name: { marginTop: 2, marginBottom: 8 },
  bottom: { gap: 16, paddingBottom: isSmallDevice() ? 0 : 40, overflow: 'hidden' },
});
