import { navigateToMusicQuizSubject } from '#/navigation/navigateTo';
import type { QuizSubjectSummary } from '#/transformers/quiz/types';

/** Passes on everything known, so that the subject shows before it has loaded. */
export const openQuizSubject = ({ quizSubjectId, name, picture, colour }: QuizSubjectSummary) =>
  navigateToMusicQuizSubject({ quizSubjectId, name, picture, colour }, 'push');
