const reasons = new Set<symbol>();

/**
 * Marks that something is going on that a restart of the app would cut off, as music, an upload or a game. Returns the
 * function that removes the mark.
 */
export function markBusy(reason: string): () => void {
  const mark = Symbol(reason);
  reasons.add(mark);
  return () => void reasons.delete(mark);
}

export const isBusy = () => reasons.size > 0;
