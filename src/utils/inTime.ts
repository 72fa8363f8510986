/** Runs an abortable operation, and aborts it when the time is up. */
export async function inTime<Result>(
  milliseconds: number,
  operation: (signal: AbortSignal) => Promise<Result>,
): Promise<Result> {
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), milliseconds);
  try {
    return await operation(abort.signal);
  } finally {
    clearTimeout(timer);
  }
}
