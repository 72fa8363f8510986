import { worldState, type World } from './world';

const DEFAULT_TAKE = 20;

interface Page {
  skip?: number | null;
  take?: number | null;
}

export const pageOf = <Item>(items: readonly Item[], { skip, take }: Page) =>
  items.slice(skip ?? 0, (skip ?? 0) + (take ?? DEFAULT_TAKE));

export const paginated = <Item>(items: readonly Item[], page: Page) => ({
  data: pageOf(items, page),
  total: items.length,
});

const positions = worldState(() => new Map<string, number>());

/**
 * For lists that are asked for without a position: each request brings the next batch, then one empty answer ends
 * the round, and the list starts over. `listener` names who asks for what.
 */
export function serveInBatches<Item>(
  world: World,
  listener: string,
  items: readonly Item[],
  size: number,
): Item[] {
  const served = positions(world);
  const from = served.get(listener) ?? 0;
  const batch = items.slice(from, from + size);
  served.set(listener, batch.length === 0 ? 0 : from + batch.length);
  return batch;
}
