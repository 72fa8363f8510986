import { create } from 'axios';

import { network } from '#/platform/network';

const DEFAULT_TIMEOUT_MS = 10_000;

interface HttpInstanceSettings {
  timeout?: number;
  headers?: Record<string, string>;
  baseURL?: string;
}

export function createHttpInstance({ timeout, headers, baseURL }: HttpInstanceSettings = {}) {
  const client = create({ timeout: timeout || DEFAULT_TIMEOUT_MS, headers, baseURL });
  client.interceptors.response.use((answer) => {
    network.confirm();
    return answer;
  });
  return client;
}
