import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { SpokenText } from '#/components/text/SpokenText';
import { LoggerService } from '#/core/logger/LoggerService';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useHandleGoBack } from '#/hooks/navigation/useHandleGoBack';
import { useBusy } from '#/hooks/state/useBusy';
import { confirm } from '#/services/dialogs/confirm';
import { Color } from '#/theme/Color';
import type { GeneratedQuiz, GradientQuizSubject } from '#/transformers/quiz/types';
import { GameScreenHeader } from './GameScreenHeader';
import { OptionsList } from './OptionsList';
import { TopSection } from './TopSection';
import { useQuizGame } from './useQuizGame';

interface Props {
  quiz: GeneratedQuiz;
  subject: GradientQuizSubject;
  onComplete(result: { score: number; timeSpentMilliseconds: number }): void;
}

export function GameQuizLayout({ quiz, subject, onComplete }: Props) {
  const { questions } = quiz;
  const { t } = useLocalization();
  const navigation = useNavigation();
  const { verticalInset } = useVerticalInsets();
  const { timer, isSounding, ...game } = useQuizGame({ quiz, subject, onComplete });
  const questionsLeft = questions.length - game.index;
  const { run } = useBusy();
  const { chosenId } = game;
  const isCorrect = chosenId === questions[game.index]!.correctOptionId;

  const askToQuit = async () => {
    const action = { text: t('musicQuiz.game.quit.confirm'), isPreferred: true };
    const isSure = await confirm({ title: t('musicQuiz.game.quit.title'), action });
    // The game continued, and may be over: then there is nothing left to quit.
    if (isSure && timer.current) navigation.goBack();
  };
  const close = () => {
    LoggerService.info('[Quiz] Closed or abandoned', { quizId: quiz.quizId });
    void run(askToQuit);
  };
  useHandleGoBack(() => {
    void run(askToQuit);
    return true;
  });

  return (
    <View style={[styles.screen, verticalInset]}>
      <GameScreenHeader timerRef={timer} close={close} />
      <TopSection
        animate={isSounding}
        title={t('musicQuiz.game.quiz.title')}
        artistName={subject.name}
        artistPicture={quiz.subject.picture}
        artistColour={quiz.subject.colour}
      />
      <View style={styles.bottom}>
        <OptionsList questions={questions} {...game} />
        <SpokenText>{chosenId === null ? '' : t(isCorrect ? 'labels.right' : 'labels.wrong')}</SpokenText>
        <OBText align="center" color={Color.WHITE_50}>
          {t('musicQuiz.game.quiz.questionsLeft', { questionsLeft }, { count: questionsLeft })}
        </OBText>
      </View>
      <View style={styles.foot} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.BLACK_90_SOLID },
  bottom: { gap: 16, marginTop: 'auto', overflow: 'hidden' },
  // A low screen does without it.
  foot: { height: 40, flexShrink: 3 },
});
