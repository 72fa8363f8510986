import { patchQueries, type CachePatch } from './changeAtOnce';
import { queryClient } from './queryClient';

/**
 * Shows a change before the backend has confirmed it. Use it as the `onMutate` of a mutation, hand `rollback`
 * to `onError` and `settle` to `onSettled`.
 */
export async function optimisticUpdate(changes: CachePatch[]) {
  await Promise.all(changes.map(({ key }) => queryClient.cancelQueries({ queryKey: key })));

  const before = changes.flatMap(({ key }) =>
    queryClient
      .getQueryCache()
      .findAll({ queryKey: key })
      .map((query) => ({ query, data: query.state.data })),
  );
  patchQueries(changes);

  return {
    /** A query that a sign-out has removed in the meantime isn't brought back. */
    rollback() {
      for (const { query, data } of before) if (data !== undefined) query.setData(data, { manual: true });
    },
    settle: () => Promise.all(changes.map(({ key }) => queryClient.invalidateQueries({ queryKey: key }))),
  };
}
