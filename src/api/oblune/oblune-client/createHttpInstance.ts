import { create } from 'axios';

const DEFAULT_TIMEOUT_MS = 10_000;

interface HttpInstanceSettings {
  timeout?: number;
  headers?: Record<string, string>;
  baseURL?: string;
}

export const createHttpInstance = ({ timeout, headers, baseURL }: HttpInstanceSettings = {}) =>
  create({ timeout: timeout || DEFAULT_TIMEOUT_MS, headers, baseURL });
