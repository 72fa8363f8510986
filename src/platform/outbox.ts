import { openStore } from '#/platform/key-value-store';
import { inTime } from '#/utils/inTime';

const MAX_WAITING = 500;
const WAITING_KEY = 'waiting';
const BATCH_DELAY_MS = 400;
/** How long to back off from a service that limits requests, unless it names a time. */
const REST_MS = 30_000;
const PATIENCE_MS = 60_000;
/** Browsers refuse larger requests that may outlive the page. */
const MAX_KEEPALIVE_LENGTH = 60_000;

/** Where the records go, and what the service wants around their list. */
interface Recipient {
  url: string;
  headers?: Record<string, string>;
  frame?: (list: string) => string;
}

/** An entry that can't be serialised shrinks to its plain fields; it must not hold back the others. */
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

/** Answers with status 0 when the service wasn't reached. */
async function post({ url, headers, frame = (list) => list }: Recipient, batch: object[]) {
  const body = frame(`[${batch.map(write).join()}]`);
  try {
    const answer = await inTime(PATIENCE_MS, (signal) =>
      fetch(url, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json', ...headers },
        body,
        keepalive: body.length < MAX_KEEPALIVE_LENGTH,
        signal,
      }),
    );
    const seconds = Number(answer.headers?.get('Retry-After'));
    return { status: answer.status, restMs: seconds > 0 ? seconds * 1000 : REST_MS };
  } catch {
    return { status: 0, restMs: 0 };
  }
}

interface Keeping<Entry> {
  /** The name of the store. */
  id: string;
  /** Whether an entry has to outlive the run in which it was written. */
  mustArrive(entry: Entry): boolean;
}

/** The entries that are still to be delivered, also after the app has been closed. */
function openShelf<Entry>({ id, mustArrive }: Keeping<Entry>) {
  const store = openStore(id);
  const read = (): Entry[] => {
    try {
      return JSON.parse(store.getString(WAITING_KEY) ?? '[]') as Entry[];
    } catch {
      return [];
    }
  };
  let kept = read();
  const save = (next: Entry[]) => {
    if (next.length === kept.length) return;
    kept = next;
    store.set(WAITING_KEY, JSON.stringify(kept));
  };
  return {
    found: kept,
    put: (entry: Entry) => save(mustArrive(entry) ? [...kept, entry] : kept),
    clear: (delivered: Entry[]) => save(kept.filter((entry) => !delivered.includes(entry))),
  };
}

/**
 * Sends records to an outside service in batches, in their order. What can't be delivered waits for the next batch;
 * a failed delivery never reaches the user.
 */
export function createOutbox<Entry extends object>(
  getRecipient: () => Recipient | null,
  keeping?: Keeping<Entry>,
) {
  const shelf = keeping && openShelf(keeping);
  let waiting: Entry[] = shelf?.found ?? [];
  let timer: ReturnType<typeof setTimeout> | null = null;
  let isSending = false;
  let largestBatch = MAX_WAITING;

  const plan = (delay = BATCH_DELAY_MS) => {
    if (!isSending && waiting.length > 0) timer ??= setTimeout(send, delay);
  };
  const keep = (batch: Entry[]) => {
    waiting = [...batch, ...waiting].slice(-MAX_WAITING);
  };

  async function send() {
    timer = null;
    const recipient = getRecipient();
    if (!recipient) return;

    const batch = waiting.slice(0, largestBatch);
    waiting = waiting.slice(largestBatch);
    isSending = true;
    const { status, restMs } = await post(recipient, batch);
    isSending = false;

    if (status === 429) {
      keep(batch);
      plan(restMs);
    } else if (status === 413 && batch.length > 1) {
      largestBatch = Math.ceil(batch.length / 2);
      keep(batch);
      plan(0);
    } else {
      plan();
      if (status === 0 || status >= 500) {
        keep(batch);
      } else {
        shelf?.clear(batch);
        largestBatch = Math.min(largestBatch * 2, MAX_WAITING);
      }
    }
  }

  return {
    add(entry: Entry) {
      shelf?.put(entry);
      waiting = [...waiting, entry].slice(-MAX_WAITING);
      plan();
    },
    /** For callers that had no recipient until now. */
    open: () => plan(0),
  };
}
