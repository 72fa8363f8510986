import { worldState, type World } from './world';

const DEFAULT_TAKE = 20;

interface Page {
  skip?: number | null;
  take?: number | null;
}

export const pageOf = <Item>(items: readonly Item[], { skip, take }: Page) =>
  items.slice(skip ?? 0, (skip ?? 0) + (take ?? DEFAULT_TAKE));

export const paginated = <Item, Shown = Item>(
  items: readonly Item[],
  page: Page,
  describe: (item: Item) => Shown = (item) => item as never,
) => ({
  data: pageOf(items, page).map((item) => describe(item)),
  total: items.length,
});

const served = worldState(() => new Map<string, Set<unknown>>());

/**
 * For lists that are requested without a position: each request brings what its `listener` hasn't had yet.
 * Whoever has had everything starts over. The list itself may change in between.
 */
export function serveInBatches<Item extends { id: unknown }>(
  world: World,
  listener: string,
  items: readonly Item[],
  size: number,
): Item[] {
  const lists = served(world);
  const seen = lists.get(listener) ?? new Set();
  if (items.every(({ id }) => seen.has(id))) seen.clear();
  const batch = items.filter(({ id }) => !seen.has(id)).slice(0, size);
  batch.forEach(({ id }) => seen.add(id));
  lists.set(listener, seen);
  return batch;
}
