import {
  MutationObserver,
  type InfiniteQueryObserver,
  type Query,
  type QueryKey,
} from '@tanstack/react-query';

import { registerReset } from '../resets/sessionResets';
import { queryClient } from './queryClient';

export interface CachePatch<Data = any> {
  /** Matches every cached query that begins with it. */
  key: QueryKey;
  /** Returns the changed data; `undefined` or the same data leaves a query as it is. */
  update(data: Data): Data | undefined;
}

const findQueries = (queryKey: QueryKey) => queryClient.getQueryCache().findAll({ queryKey });

export function patchQueries(patches: CachePatch[]) {
  for (const { key, update } of patches) {
    for (const query of findQueries(key)) {
      const { data } = query.state;
      const next = data === undefined ? undefined : update(data);
      if (next !== undefined && next !== data) query.setData(next, { manual: true });
    }
  }
}

interface Held {
  query: Query;
  isNextPage: boolean;
}

const begin = () => ({
  /** Fetches that were stopped for a change, until no change is pending any more. */
  held: [] as Held[],
  changesUnderWay: 0,
});

/** Replaced when the session ends: an answer that comes later is not about the next person's data. */
let session = begin();
registerReset('queries', () => (session = begin()));

/** An answer from before a change must not undo it. */
async function holdFetches(keys: QueryKey[]) {
  const running = keys
    .flatMap(findQueries)
    .filter(({ state }) => state.fetchStatus === 'fetching' && state.data !== undefined);
  session.held.push(
    ...running.map((query) => ({ query, isNextPage: Boolean(query.state.fetchMeta?.fetchMore) })),
  );
  await Promise.all(
    running.map(({ queryKey }) => queryClient.cancelQueries({ queryKey, exact: true }).catch(() => {})),
  );
}

function resumeFetches({ held }: typeof session) {
  const options = { cancelRefetch: false };
  for (const { query, isNextPage } of held.splice(0)) {
    const [observer] = query.observers;
    if (isNextPage) void (observer as InfiniteQueryObserver | undefined)?.fetchNextPage(options);
    else void observer?.refetch(options);
  }
}

interface Change {
  /** Changes of the same thing reach the backend one after the other, in the order in which they were made. */
  of: string;
  show: CachePatch[];
  /** Takes back what was shown and nothing else, as others may have changed the same lists meanwhile. */
  takeBack: CachePatch[];
  send(): Promise<unknown>;
}

/** Shows a change before the backend has confirmed it. Rejects, with everything as before, when it is refused. */
export async function changeAtOnce({ of, show, takeBack, send }: Change): Promise<void> {
  const own = session;
  const mutation = new MutationObserver(queryClient, {
    scope: { id: of },
    mutationFn: send,
    onMutate: async () => {
      await holdFetches(show.map(({ key }) => key));
      patchQueries(show);
    },
    onError() {
      if (own === session) patchQueries(takeBack);
    },
  });
  own.changesUnderWay++;
  try {
    await mutation.mutate();
  } finally {
    own.changesUnderWay--;
    if (own.changesUnderWay === 0) resumeFetches(own);
  }
}
