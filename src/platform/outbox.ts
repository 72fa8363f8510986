const MAX_WAITING = 500;
const BATCH_DELAY_MS = 400;
/** Browsers refuse more in a request that may outlive the page. */
const MAX_KEEPALIVE_LENGTH = 60_000;

/** An entry that holds something unwritable shrinks to its plain fields; it must not hold back the others. */
function write(entry: object): string {
  try {
    return JSON.stringify(entry);
  } catch {
    const plain = Object.entries(entry).filter(([, value]) =>
      ['string', 'number', 'boolean'].includes(typeof value),
    );
    return JSON.stringify(Object.fromEntries(plain));
  }
}

/**
 * Sends records to an outside service in batches, in their order. What can't be delivered waits for the next batch;
 * a failed delivery never reaches the user.
 */
export function createOutbox<Entry extends object>(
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
    const body = `[${batch.map(write).join()}]`;
    try {
      const answer = await fetch(url, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json', ...headers() },
        body,
        keepalive: body.length < MAX_KEEPALIVE_LENGTH,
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
