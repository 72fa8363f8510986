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
 * For lists that are requested without a position: each request brings what its `listener` hasn't had yet,
 * then one empty answer ends the round and the list starts over. The list itself may change in between.
 */
export function serveInBatches<Item>(
  world: World,
  listener: string,
  items: readonly Item[],
  size: number,
  keyOf: (item: Item) => unknown = (item) => item,
): Item[] {
  const lists = served(world);
  const seen = lists.get(listener) ?? new Set();
  const batch = items.filter((item) => !seen.has(keyOf(item))).slice(0, size);
  batch.forEach((item) => seen.add(keyOf(item)));
  lists.set(listener, batch.length === 0 ? new Set() : seen);
  return batch;
}
