import { useIsRestoring, type QueryClient } from '@tanstack/react-query';
import { Provider, useAtomValue } from 'jotai';
import { queryClientAtom } from 'jotai-tanstack-query';
import { useHydrateAtoms } from 'jotai/utils';
import { useState, type PropsWithChildren } from 'react';

import { markBootTiming } from '#/core/monitoring/onceMarkers';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { network } from '#/platform/network';
import { IsLoadingOnboardingAtom } from '#/states/Onboarding/onboardingAtoms';
import { UserIdAtom } from '#/states/User/userAtoms';
import { StartIsLoading } from './StartIsLoading';

interface Props extends PropsWithChildren {
  queryClient: QueryClient;
}

export function HydrateAtomsProvider({ children, queryClient }: Props) {
  return (
    <Provider store={AppAtomStore}>
      <SnapshotGate queryClient={queryClient}>{children}</SnapshotGate>
    </Provider>
  );
}

/**
 * Without a connection the pages last seen come first, and no load may start that can only fail. Until the system has
 * told whether there is one, that has to be awaited.
 */
function SnapshotGate({ children, queryClient }: Props) {
  useHydrateAtoms([[queryClientAtom, queryClient]]);
  const isRestoring = useIsRestoring();
  if (isRestoring && network.current().isConnected !== true) return <StartIsLoading />;
  return <HydrationGate>{children}</HydrationGate>;
}

/**
 * Renders none of the app while the signed-in user's onboarding steps load for the first time, because the routes
 * below depend on them. Persisted atoms need no such wait: each holds its stored value from its first read on.
 */
function HydrationGate({ children }: PropsWithChildren) {
  const isLoading = useAtomValue(IsLoadingOnboardingAtom);
  const userId = useAtomValue(UserIdAtom);
  // Whoever was let in stays in, whatever loads again: the screens hold what they were typing.
  const [letIn, setLetIn] = useState<number | null>();
  if (isLoading && letIn !== userId) return <StartIsLoading />;
  if (letIn !== userId) setLetIn(userId);

  markBootTiming('boot.atoms_hydrated');
  return children;
}
