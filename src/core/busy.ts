const reasons = new Set<symbol>();

/**
 * Marks that something runs which a restart of the app would cut off: music, an upload, a system screen that the
 * app itself has opened. Returns the function that ends the mark.
 */
export function markBusy(reason: string): () => void {
  const mark = Symbol(reason);
  reasons.add(mark);
  return () => void reasons.delete(mark);
}

export const isBusy = () => reasons.size > 0;
