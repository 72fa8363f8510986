import type { StackOptions } from '#/navigation/createStack';
import type { CommonParamList } from '#/navigation/routes';

/** The screens that every tab's stack shares. */
export const COMMON_OPTIONS: { [Name in keyof CommonParamList]?: StackOptions } = {
  Profile: { headerShown: false },
};
