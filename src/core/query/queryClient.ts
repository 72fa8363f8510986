import { onlineManager, QueryCache, QueryClient, type Query } from '@tanstack/react-query';

import { network, type NetworkState } from '#/platform/network';

const defaultQueryClientOptions = {
  defaultOptions: {
    queries: {
      retry: 1,
      retryDelay: 500,
      refetchOnWindowFocus: false,
      refetchOnMount: true,
      throwOnError: false,
      staleTime: 0,
      gcTime: Infinity,
    },
    // Without a connection a change fails at once: nobody expects it to happen by itself hours later.
    mutations: { networkMode: 'always' as const },
  },
};

/** For screens that let errors reach an error boundary. */
export const errorBoundaryQueryClientOptions = {
  defaultOptions: {
    ...defaultQueryClientOptions.defaultOptions,
    queries: { ...defaultQueryClientOptions.defaultOptions.queries, throwOnError: true },
  },
};

type QueryErrorListener = (error: unknown, query: Query<unknown, unknown, unknown>) => void;

const errorListeners = new Set<QueryErrorListener>();

/** Called for every fetch that has failed for good. */
export function onQueryError(listener: QueryErrorListener) {
  errorListeners.add(listener);
}

export const queryClient = new QueryClient({
  ...defaultQueryClientOptions,
  queryCache: new QueryCache({
    onError: (error, query) => errorListeners.forEach((listener) => listener(error, query)),
  }),
});

/** First readings, which can't be begun anew, and during which something has changed. */
const outdated = new WeakSet<Query>();

queryClient.getQueryCache().subscribe((event) => {
  if (event.type !== 'updated') return;
  const { query, action } = event;
  const isFirst = query.state.data === undefined && query.state.fetchStatus === 'fetching';
  if (action.type === 'invalidate' && isFirst) outdated.add(query);
  if (action.type === 'success' && outdated.delete(query))
    queueMicrotask(() => void queryClient.invalidateQueries({ queryKey: query.queryKey, exact: true }));
});

const isOnline = ({ isConnected }: NetworkState) => isConnected !== false;

// The listener only hears of changes, and starting without a connection isn't one.
onlineManager.setOnline(isOnline(network.current()));
onlineManager.setEventListener((setOnline) => network.subscribe((state) => setOnline(isOnline(state))));
