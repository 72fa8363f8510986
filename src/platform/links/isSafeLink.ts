/** Links come from other people and servers. These kinds would run code or reach into the device. */
const UNSAFE = new Set(['javascript:', 'data:', 'blob:', 'file:', 'content:', 'intent:', 'vbscript:']);

export function isSafeLink(url: string): boolean {
  try {
    return !UNSAFE.has(new URL(url).protocol);
  } catch {
    return false;
  }
}
