import { accountOf } from '../../core/acting';
import type { Domain } from '../../core/domain';

/** The demo people are through with it; a new account starts with its name. */
export const onboardingDomain: Domain = {
  name: 'onboarding',
  resolvers: {
    Query: {
      onboardingSteps: (_, _args, context) => {
        const isDone = accountOf(context).profileIds.length > 0;
        return { appOnboarded: isDone, steps: isDone ? [] : [{ step: 'BasicInfo', data: null }] };
      },
    },
  },
};
