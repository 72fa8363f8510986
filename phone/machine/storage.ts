import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

export function clearCache(storage: string) {
  rmSync(join(storage, 'cache'), { recursive: true });
  mkdirSync(join(storage, 'cache'));
}

/** A folder that is a phone's storage, as long as it is used. */
export async function withStorage<Result>(live: (storage: string) => Promise<Result>) {
  const storage = mkdtempSync(join(tmpdir(), 'oblune-phone-'));
  mkdirSync(join(storage, 'files'));
  mkdirSync(join(storage, 'cache'));
  try {
    return await live(storage);
  } finally {
    rmSync(storage, { recursive: true, force: true });
  }
}
