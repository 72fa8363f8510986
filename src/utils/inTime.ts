/** Runs an abortable operation, and aborts it when the time is up, or whatever it belongs to ends. */
export async function inTime<Result>(
  milliseconds: number,
  operation: (signal: AbortSignal) => Promise<Result>,
  ending?: AbortSignal,
): Promise<Result> {
  const abort = new AbortController();
  const stop = () => abort.abort();
  const timer = setTimeout(stop, milliseconds);
  if (ending?.aborted) stop();
  ending?.addEventListener('abort', stop);
  try {
    return await operation(abort.signal);
  } finally {
    clearTimeout(timer);
    ending?.removeEventListener('abort', stop);
  }
}
