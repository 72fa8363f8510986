import type { QueryKey } from '@tanstack/react-query';

import { queryClient } from './queryClient';

interface Change<Data> {
  /** Shows the change before the backend has confirmed it. */
  update(data: Data): Data;
  send(): Promise<unknown>;
}

/**
 * Changes to one cached answer: each is shown at once, and sent when the one before has been answered. A
 * refused one is removed from beneath those that came after it. `refresh` runs when all are done, so that no
 * fetch brings back what a waiting change has already replaced. It runs after failures too: only the answer
 * may have been lost.
 */
export function createChangeQueue<Data extends object>(queryKey: QueryKey, refresh: () => void) {
  const find = () => queryClient.getQueryCache().find<Data>({ queryKey });
  let pending: Change<Data>[] = [];
  let query: ReturnType<typeof find>;
  let accepted: Data | undefined;
  let last: Promise<unknown> = Promise.resolve();

  const show = () => {
    // A query that a sign-out has removed in the meantime isn't brought back.
    if (!accepted || query !== find()) return;
    const data = pending.reduce<Data>((shown, { update }) => update(shown), accepted);
    query?.setData(data, { manual: true });
  };

  // Whoever opens a screen meanwhile fetches, and may get an answer from before the change.
  queryClient.getQueryCache().subscribe((event) => {
    if (pending.length === 0 || event.type !== 'updated' || event.query !== query) return;
    if (event.action.type === 'success' && !event.action.manual) show();
  });

  const settle = (change: Change<Data>) => {
    pending = pending.filter((other) => other !== change);
    if (pending.length > 0) return;
    accepted = undefined;
    refresh();
  };

  const run = async (change: Change<Data>) => {
    try {
      await change.send();
      accepted = accepted && change.update(accepted);
    } catch (error) {
      pending = pending.filter((other) => other !== change);
      show();
      throw error;
    } finally {
      settle(change);
    }
  };

  return async function apply(change: Change<Data>) {
    const result = last.then(() => run(change));
    last = result.catch(() => undefined);
    pending.push(change);
    await queryClient.cancelQueries({ queryKey });
    if (!pending.includes(change)) return result;
    if (accepted === undefined) {
      query = find();
      accepted = query?.state.data;
    }
    show();
    return result;
  };
}
