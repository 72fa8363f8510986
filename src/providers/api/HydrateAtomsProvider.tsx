import { useIsRestoring } from '@tanstack/react-query';
import { Provider, useAtomValue } from 'jotai';
import { queryClientAtom } from 'jotai-tanstack-query';
import { useHydrateAtoms } from 'jotai/utils';
import { useState, type PropsWithChildren } from 'react';

import { markBootTiming } from '#/core/monitoring/onceMarkers';
import { queryClient } from '#/core/query/queryClient';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { network } from '#/platform/network';
import { IsLoadingOnboardingAtom } from '#/states/Onboarding/onboardingAtoms';
import { UserIdAtom } from '#/states/User/userAtoms';
import { StartIsLoading } from './StartIsLoading';

export function HydrateAtomsProvider({ children }: PropsWithChildren) {
  return (
    <Provider store={AppAtomStore}>
      <SnapshotGate>{children}</SnapshotGate>
    </Provider>
  );
}

/**
 * Offline, the pages last seen are restored first, and no request may start that can only fail. So this waits
 * until the system has told whether there is a connection.
 */
function SnapshotGate({ children }: PropsWithChildren) {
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
  // Once rendered, the app stays, whatever reloads: its screens may hold unsaved text.
  const [letIn, setLetIn] = useState<number | null>();
  if (isLoading && letIn !== userId) return <StartIsLoading />;
  if (letIn !== userId) setLetIn(userId);

  markBootTiming('boot.atoms_hydrated');
  return children;
}
