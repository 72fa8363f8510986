import { createContext, useContext } from 'react';

import type { OnboardingPage, OnboardingPageName } from '#/states/Onboarding/onboardingPages';

interface OnboardingNavigation {
  hasPreviousPage(screen?: OnboardingPageName): boolean;
  goBack(): void;
  activeScreen: OnboardingPage | null;
  /** On the last page it ends onboarding, if the backend agrees, and resolves after the backend's answer. */
  goForward(): Promise<void>;
}

export const OnboardingContext = createContext<OnboardingNavigation | null>(null);

export function useOnboardingPage() {
  const navigation = useContext(OnboardingContext);
  if (!navigation) throw new Error('useOnboardingContext must be used within an OnboardingProvider');
  return navigation;
}
