import { matchQuery, type InfiniteData, type Query, type QueryKey } from '@tanstack/react-query';

import { LoggerService } from '#/core/logger/LoggerService';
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
  /** Fetches that began before it was accepted, and may bring what held until then. */
  outlives: Set<Query>;
}

const cache = queryClient.getQueryCache();

/** What the backend last said, of the queries that show more than that. */
const answered = new Map<Query, unknown>();
/** In the order in which they were made. */
let pending: Shown[] = [];
let isShowing = false;

registerReset('queries', () => {
  answered.clear();
  pending = [];
});

const isAbout = (query: Query) => (patch: CachePatch) => matchQuery({ queryKey: patch.key }, query);

/** One query that can't take a change must not keep the change, or any later one, from being made. */
function applyPatch(data: unknown, { update }: CachePatch, { queryKey }: Query) {
  try {
    return update(data) ?? data;
  } catch (error) {
    LoggerService.error('[Change] It could not be shown', { queryKey, error });
    return data;
  }
}

const apply = (changes: Shown[], query: Query) =>
  changes
    .flatMap(({ patches }) => patches)
    .filter(isAbout(query))
    .reduce((data, patch) => applyPatch(data, patch, query), answered.get(query));

function show(query: Query) {
  const data = apply(pending, query);
  if (data === query.state.data) return;
  isShowing = true;
  query.setData(data, { manual: true });
  isShowing = false;
}

const overlap = (one: Shown, other: Shown) =>
  [...answered.keys()].some((query) => [one, other].every(({ patches }) => patches.some(isAbout(query))));

/** What was made last wins, whatever is answered last: an accepted change stays until those before it have ended. */
function settle() {
  for (const change of pending) {
    const earlier = pending.slice(0, pending.indexOf(change));
    const isOver = change.isAccepted && change.outlives.size === 0;
    if (!isOver || earlier.some((other) => overlap(other, change))) continue;
    for (const query of answered.keys()) answered.set(query, apply([change], query));
    pending = pending.filter((other) => other !== change);
  }
  for (const query of answered.keys()) show(query);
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
  if (written && (answered.has(query) || pending.some(({ patches }) => patches.some(isAbout(query))))) {
    const isNextPage = !written.manual && query.state.fetchMeta?.fetchMore;
    answered.set(query, isNextPage ? readNextPage(query) : query.state.data);
    show(query);
  }
  if (type === 'updated' && query.state.fetchStatus === 'fetching') return;
  const isAwaited = pending.filter(({ outlives }) => outlives.delete(query)).length > 0;
  if (isAwaited) settle();
});

/** Shows a change before the backend has confirmed it. What is taken back leaves all others as they are. */
export function showChange(patches: CachePatch[], place = pending.length) {
  const change: Shown = { patches, outlives: new Set() };
  const findQueries = () => cache.findAll({ predicate: (query) => patches.some(isAbout(query)) });
  for (const query of findQueries()) {
    if (query.state.data !== undefined && !answered.has(query)) answered.set(query, query.state.data);
  }
  pending = pending.toSpliced(place, 0, change);
  [...answered.keys()].forEach(show);
  return {
    keep() {
      change.isAccepted = true;
      change.outlives = new Set(findQueries().filter(({ state }) => state.fetchStatus === 'fetching'));
      settle();
    },
    takeBack() {
      pending = pending.filter((other) => other !== change);
      settle();
    },
  };
}

/** Writes what is certain into every cached query that it concerns, beneath what is only shown so far. */
export const patchQueries = (patches: CachePatch[]) =>
  showChange(patches, pending.findLastIndex(({ isAccepted }) => isAccepted) + 1).keep();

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
