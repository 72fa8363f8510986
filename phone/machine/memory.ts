import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/** What outlives the app's run, besides its files. */
export interface Memory {
  secrets: Map<string, string>;
  stores: Map<string, Map<string, unknown>>;
  grantedPermissions: Set<string>;
}

const fileOf = (storage: string) => join(storage, 'memory.json');

export function readMemory(storage: string): Memory {
  const file = fileOf(storage);
  const kept = existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {};
  return {
    secrets: new Map(kept.secrets),
    stores: new Map((kept.stores ?? []).map(([id, entries]: any) => [id, new Map(entries)])),
    grantedPermissions: new Set(kept.grantedPermissions),
  };
}

export function writeMemory(storage: string, { secrets, stores, grantedPermissions }: Memory) {
  const kept = {
    secrets: [...secrets],
    stores: [...stores].map(([id, entries]) => [id, [...entries]]),
    grantedPermissions: [...grantedPermissions],
  };
  writeFileSync(fileOf(storage), JSON.stringify(kept));
}
