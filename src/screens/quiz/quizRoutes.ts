import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import type { MusicQuizParamList } from '#/navigation/routes';

export type QuizScreenProps<Name extends keyof MusicQuizParamList> = NativeStackScreenProps<
  MusicQuizParamList,
  Name
>;
