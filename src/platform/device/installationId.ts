import { randomUUID } from 'expo-crypto';

import { openStore } from '#/platform/key-value-store';

const store = openStore('Installation');

export function installationId(): string {
  const id = store.getString('id') ?? randomUUID();
  store.set('id', id);
  return id;
}
