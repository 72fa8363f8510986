import { useAtom, useAtomValue } from 'jotai';
import { useEffect, type PropsWithChildren } from 'react';

import { isCurrentSession } from '#/core/session/currentSession';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { useSession } from '#/hooks/auth/useSession';
import { useHandleGoBack } from '#/hooks/navigation/useHandleGoBack';
import { useBusy } from '#/hooks/state/useBusy';
import { ActiveOnboardingScreenAtom, OnboardingScreensStepsAtom } from '#/states/Onboarding/onboardingAtoms';
import type { OnboardingPageName } from '#/states/Onboarding/onboardingPages';
import { OnboardingContext } from './OnboardingContext';
import { trackOnboardingScreenView } from './trackOnboardingScreenView';
import { useCompleteOnboarding } from './useCompleteOnboarding';

const WITH_WAY_BACK: readonly (OnboardingPageName | undefined)[] = [
  'AdditionalInfo',
  'Username',
  'BulkDMsGender',
];

export function OnboardingProvider({ children }: PropsWithChildren) {
  const pages = useAtomValue(OnboardingScreensStepsAtom) ?? [];
  const [activeScreen, setActiveScreen] = useAtom(ActiveOnboardingScreenAtom);
  const session = useSession();
  const complete = useCompleteOnboarding();
  const { run } = useBusy();
  const place = pages.findIndex(({ screen }) => screen === activeScreen?.screen);

  const screen = activeScreen?.screen;
  useEffect(() => {
    if (screen) trackOnboardingScreenView(screen);
  }, [screen]);

  const goTo = (index: number) => {
    const page = pages[Math.min(Math.max(0, index), pages.length - 1)];
    // Each visit is one of its own.
    if (page) setActiveScreen({ ...page });
  };

  /** The person has gone back or signed out while the page's request was pending, and may have come again since. */
  const hasLeft = () => {
    if (!isCurrentSession(session)) return true;
    if (AppAtomStore.get(ActiveOnboardingScreenAtom) === activeScreen) return false;
    return AppAtomStore.get(OnboardingScreensStepsAtom)?.some((page) => page.screen === screen);
  };
  const goForward = async () => {
    if (hasLeft()) return;
    if (place === -1 || place < pages.length - 1) return goTo(place + 1);
    await run(complete);
  };

  const hasPreviousPage = (page?: OnboardingPageName) =>
    WITH_WAY_BACK.includes(page) && pages[0]?.screen !== page;
  const goBack = () => goTo(place - 1);
  useHandleGoBack(() => {
    if (!hasPreviousPage(screen)) return false;
    goBack();
    return true;
  });

  return (
    <OnboardingContext value={{ hasPreviousPage, goBack, activeScreen, goForward }}>
      {children}
    </OnboardingContext>
  );
}
