import { matchQuery, type Query, type QueryKey } from '@tanstack/react-query';

import { registerReset } from '../resets/sessionResets';
import { queryClient } from './queryClient';

export interface CachePatch<Data = any> {
  /** Matches every cached query that begins with it. */
  key: QueryKey;
  /** Says what holds, not what differs: applied again, it changes nothing. `undefined` leaves a query as it is. */
  update(data: Data): Data | undefined;
}

interface Shown {
  patches: CachePatch[];
  /** Accepted, but these fetches began before that, and may bring what held until then. */
  outlives?: Set<Query>;
}

const cache = queryClient.getQueryCache();

/** What the backend last said, of the queries that show more than that. */
const accepted = new Map<Query, unknown>();
let pending: Shown[] = [];

registerReset('queries', () => {
  accepted.clear();
  pending = [];
});

const isAbout = (query: Query) => (patch: CachePatch) => matchQuery({ queryKey: patch.key }, query);

const apply = (patches: CachePatch[], query: Query, data: unknown) =>
  patches.filter(isAbout(query)).reduce((shown, { update }) => update(shown) ?? shown, data);

function show(query: Query) {
  const patches = pending.flatMap((change) => change.patches);
  const data = apply(patches, query, accepted.get(query));
  if (data !== query.state.data) query.setData(data, { manual: true });
}

function end(change: Shown, isAccepted: boolean) {
  if (!pending.includes(change)) return;
  pending = pending.filter((other) => other !== change);
  for (const [query, data] of accepted) {
    if (isAccepted) accepted.set(query, apply(change.patches, query, data));
    show(query);
  }
  if (pending.length === 0) accepted.clear();
}

// An answer may be older than a change that is shown.
cache.subscribe((event) => {
  if (event.type !== 'updated' || pending.length === 0) return;
  const { query, action } = event;
  if (action.type !== 'success' && action.type !== 'error') return;
  if (action.type === 'success') {
    if (action.manual || !pending.some(({ patches }) => patches.some(isAbout(query)))) return;
    accepted.set(query, query.state.data);
    show(query);
  }
  for (const change of pending) {
    if (change.outlives?.delete(query) && change.outlives.size === 0) end(change, true);
  }
});

/** Shows a change before the backend has confirmed it. What is taken back leaves all others as they are. */
export function showChange(patches: CachePatch[]) {
  const change: Shown = { patches };
  const findQueries = () => cache.findAll({ predicate: (query) => patches.some(isAbout(query)) });
  for (const query of findQueries()) {
    if (query.state.data !== undefined && !accepted.has(query)) accepted.set(query, query.state.data);
  }
  pending.push(change);
  [...accepted.keys()].forEach(show);
  return {
    keep() {
      change.outlives = new Set(findQueries().filter(({ state }) => state.fetchStatus === 'fetching'));
      if (change.outlives.size === 0) end(change, true);
    },
    takeBack: () => end(change, false),
  };
}
