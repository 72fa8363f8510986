import { lazyScreen, type ScreenList } from '../lazyScreen';

export const quizScreens: ScreenList = {
  MusicQuizTab: lazyScreen(() => import('#/screens/quiz/tab/MusicQuizTabScreen'), 'MusicQuizTabScreen', {
    hasOwnFoot: true,
  }),
  MusicQuiz: lazyScreen(() => import('#/screens/quiz/MusicQuizStack'), 'MusicQuizStack'),
  WorldCupIntroSheet: lazyScreen(
    () => import('#/screens/quiz/world-cup/WorldCupIntroSheetScreen'),
    'WorldCupIntroSheetScreen',
  ),
  WorldCupPrizes: lazyScreen(
    () => import('#/screens/quiz/world-cup/WorldCupPrizesSheetScreen'),
    'WorldCupPrizesSheetScreen',
  ),
};
