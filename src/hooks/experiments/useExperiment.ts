import { createContext, useContext } from 'react';

import type { Variant } from '#/platform/experiments';

export const ExperimentFlag = {
  InviteLinkCopy: 'invite-link-copy',
  OnboardingGenderPreferences: 'onboarding-gender-preferences',
} as const;

export const ExperimentVariant = {
  Control: 'control',
  Treatment: 'treatment',
  VariantB: 'variant-b',
  VariantC: 'variant-c',
  VariantD: 'variant-d',
} as const;

type ExperimentFlagKey = (typeof ExperimentFlag)[keyof typeof ExperimentFlag];
type ExperimentVariantValue = (typeof ExperimentVariant)[keyof typeof ExperimentVariant];

interface Experiments {
  variant(flag: ExperimentFlagKey, fallback: ExperimentVariantValue): Variant;
  fetchVariants(): Promise<void>;
  isReady: boolean;
}

export const ExperimentContext = createContext<Experiments>({
  variant: () => ({}),
  fetchVariants: async () => {},
  isReady: false,
});

export const useExperiment = () => useContext(ExperimentContext);
