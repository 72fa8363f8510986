import type { QueryClient, QueryKey } from '@tanstack/react-query';
import { createContext, useCallback, useContext } from 'react';

const InternalQueryClientContext = createContext<QueryClient | null>(null);

export const InternalQueryClientContextProvider = InternalQueryClientContext.Provider;

/** The query cache; null outside of its provider. */
export const useAppQueryClient = () => useContext(InternalQueryClientContext);

export function useRefetchQuery() {
  const client = useAppQueryClient();
  /** Refetches queries that share the key's first element or, with `exact`, match the whole key. */
  const refetchQuery = useCallback(
    (queryKey: QueryKey, exact = false) => {
      void client?.refetchQueries({ queryKey: exact ? queryKey : queryKey.slice(0, 1) });
    },
    [client],
  );
  return { refetchQuery };
}
