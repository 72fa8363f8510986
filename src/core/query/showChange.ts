import { matchQuery, type InfiniteData, type Query, type QueryKey } from '@tanstack/react-query';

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
  isAccepted?: boolean;
  /** Accepted, but these fetches began before that, and may bring what held until then. */
  outlives?: Set<Query>;
}

const cache = queryClient.getQueryCache();

/** What the backend last said, of the queries that show more than that. */
const answered = new Map<Query, unknown>();
let pending: Shown[] = [];
let isShowing = false;

registerReset('queries', () => {
  answered.clear();
  pending = [];
});

const isAbout = (query: Query) => (patch: CachePatch) => matchQuery({ queryKey: patch.key }, query);

const apply = (changes: Shown[], query: Query) =>
  changes
    .flatMap(({ patches }) => patches)
    .filter(isAbout(query))
    .reduce((data, { update }) => update(data) ?? data, answered.get(query));

function show(query: Query) {
  const data = apply(pending, query);
  if (data === query.state.data) return;
  isShowing = true;
  query.setData(data, { manual: true });
  isShowing = false;
}

function end(change: Shown) {
  if (!pending.includes(change)) return;
  const own = [change];
  pending = pending.filter((other) => other !== change);
  for (const query of answered.keys()) {
    if (change.isAccepted) answered.set(query, apply(own, query));
    show(query);
  }
  if (pending.length === 0) answered.clear();
}

/** A next page comes with the ones before it, which are as they were shown. */
function readNextPage(query: Query) {
  const data = query.state.data as InfiniteData<unknown>;
  const { pages } = (answered.get(query) ?? data) as InfiniteData<unknown>;
  return { ...data, pages: [...pages, ...data.pages.slice(pages.length)] };
}

// An answer may be older than a change that is shown. Others may write into the cache as well.
cache.subscribe((event) => {
  const { query, type } = event;
  if (pending.length === 0 || isShowing || (type !== 'updated' && type !== 'removed')) return;
  const written = event.type === 'updated' && event.action.type === 'success' && event.action;
  if (written && pending.some(({ patches }) => patches.some(isAbout(query)))) {
    const isNextPage = !written.manual && query.state.fetchMeta?.fetchMore;
    answered.set(query, isNextPage ? readNextPage(query) : query.state.data);
    show(query);
  }
  if (type === 'updated' && query.state.fetchStatus === 'fetching') return;
  for (const change of pending) {
    if (change.outlives?.delete(query) && change.outlives.size === 0) end(change);
  }
});

/** Shows a change before the backend has confirmed it. What is taken back leaves all others as they are. */
export function showChange(patches: CachePatch[]) {
  const change: Shown = { patches };
  const findQueries = () => cache.findAll({ predicate: (query) => patches.some(isAbout(query)) });
  for (const query of findQueries()) {
    if (query.state.data !== undefined && !answered.has(query)) answered.set(query, query.state.data);
  }
  pending.push(change);
  [...answered.keys()].forEach(show);
  return {
    keep() {
      change.isAccepted = true;
      change.outlives = new Set(findQueries().filter(({ state }) => state.fetchStatus === 'fetching'));
      if (change.outlives.size === 0) end(change);
    },
    takeBack: () => end(change),
  };
}

/** Writes what is certain into every cached query that it concerns, beneath what is only shown so far. */
export const patchQueries = (patches: CachePatch[]) => showChange(patches).keep();

/** What the backend holds as far as it has confirmed, without the changes that are only shown so far. */
export function readConfirmed<Data>(queryKey: QueryKey) {
  const query = cache.find({ queryKey });
  if (!query) return undefined;
  const data = answered.has(query)
    ? apply(
        pending.filter(({ isAccepted }) => isAccepted),
        query,
      )
    : query.state.data;
  return data as Data | undefined;
}
