import type { GradientQuizSubject } from '#/transformers/quiz/types';

export const subjectProperties = (quizSubjectId: number, subject?: Partial<GradientQuizSubject>) => ({
  quiz_subject_id: quizSubjectId,
  artist_name: subject?.name ?? '',
  quiz_subject_key: subject?.quizSubjectKey,
});
