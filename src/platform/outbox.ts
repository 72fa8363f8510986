const MAX_WAITING = 500;
const BATCH_DELAY_MS = 400;

/**
 * Sends records to an outside service in batches, in their order. What can't be delivered waits for the next batch;
 * a failed delivery never reaches the user.
 */
export function createOutbox<Entry>(
  getUrl: () => string | undefined,
  headers: () => Record<string, string> = () => ({}),
) {
  let waiting: Entry[] = [];
  let timer: ReturnType<typeof setTimeout> | null = null;

  const send = async () => {
    timer = null;
    const url = getUrl();
    if (!url) return;
    const batch = waiting;
    waiting = [];
    try {
      const answer = await fetch(url, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json', ...headers() },
        body: JSON.stringify(batch),
        keepalive: true,
      });
      if (!answer.ok && answer.status >= 500) throw new Error(`Status ${answer.status}`);
    } catch {
      waiting = [...batch, ...waiting].slice(-MAX_WAITING);
    }
  };

  return {
    add(entry: Entry) {
      waiting = [...waiting, entry].slice(-MAX_WAITING);
      timer ??= setTimeout(send, BATCH_DELAY_MS);
    },
  };
}
