import type { QueryClient } from '@tanstack/react-query';
import { Provider, useAtomValue } from 'jotai';
import { queryClientAtom } from 'jotai-tanstack-query';
import { useHydrateAtoms } from 'jotai/utils';
import type { PropsWithChildren } from 'react';

import { markBootTiming } from '#/core/monitoring/onceMarkers';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { IsLoadingOnboardingAtom } from '#/states/Onboarding/onboardingAtoms';

interface Props extends PropsWithChildren {
  queryClient: QueryClient;
}

export function HydrateAtomsProvider({ children, queryClient }: Props) {
  return (
    <Provider store={AppAtomStore}>
      <HydrationGate queryClient={queryClient}>{children}</HydrationGate>
    </Provider>
  );
}

/**
 * Renders nothing while the signed-in user's onboarding steps load for the first time, because the routes below
 * depend on them. Persisted atoms need no such wait: each holds its stored value from its first read on.
 */
function HydrationGate({ children, queryClient }: Props) {
  useHydrateAtoms([[queryClientAtom, queryClient]]);
  if (useAtomValue(IsLoadingOnboardingAtom)) return null;

  markBootTiming('boot.atoms_hydrated');
  return children;
}
