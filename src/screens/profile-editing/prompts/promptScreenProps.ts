import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import type { PromptParamList } from '#/navigation/routes';

export type PromptScreenProps<Name extends keyof PromptParamList> = NativeStackScreenProps<
  PromptParamList,
  Name
>;
