import { Mutex } from 'async-mutex';

const mutex = new Mutex();

/** Lets one task run at a time: while one does, "skip" drops the next and "queue" lets it wait. */
export async function runExclusively(task: () => Promise<unknown>, mode: 'skip' | 'queue' = 'skip') {
  if (mode === 'skip' && mutex.isLocked()) return;
  await mutex.runExclusive(task);
}
