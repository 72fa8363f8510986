const reasons = new Set<symbol>();

/**
 * Marks that something is going on that a restart of the app would cut off: music, an upload, a system screen
 * opened by the app. Returns the function that removes the mark.
 */
export function markBusy(reason: string): () => void {
  const mark = Symbol(reason);
  reasons.add(mark);
  return () => void reasons.delete(mark);
}

export const isBusy = () => reasons.size > 0;
