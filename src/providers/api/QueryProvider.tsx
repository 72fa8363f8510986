import { PersistQueryClientProvider } from '@tanstack/react-query-persist-client';
import type { PropsWithChildren } from 'react';

import { persistOptions } from '#/core/query/offlineSnapshot';
import { queryClient } from '#/core/query/queryClient';
import { HydrateAtomsProvider } from './HydrateAtomsProvider';

export function QueryProvider({ children }: PropsWithChildren) {
  return (
    <PersistQueryClientProvider client={queryClient} persistOptions={persistOptions}>
      <HydrateAtomsProvider>{children}</HydrateAtomsProvider>
    </PersistQueryClientProvider>
  );
}
