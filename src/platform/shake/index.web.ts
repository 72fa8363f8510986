import { testBridge } from '#/platform/test-bridge';

const listeners = new Set<() => void>();

testBridge.expose('shake', () => [...listeners].forEach((listener) => listener()));

/** Nobody shakes a browser window, so only walks do. */
export function onShake(listener: () => void): () => void {
  const entry = () => listener();
  listeners.add(entry);
  return () => void listeners.delete(entry);
}
