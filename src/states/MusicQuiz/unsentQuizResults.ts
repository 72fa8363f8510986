import type { QuizResultInput } from '#/api/oblune/graphql/generated';
import { atomWithStorage } from '#/core/storage/atomWithStorage';

/** Results that the backend doesn't have yet. They wait for their player, also through a sign-out. */
export const UnsentQuizResultsAtom = atomWithStorage<QuizResultInput[]>(
  'unsentQuizResults',
  [],
  'DeviceStorage',
);
