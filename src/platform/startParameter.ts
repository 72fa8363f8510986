/**
 * What a phone passes to an app that it starts, a browser can only put into the page's address. Each is
 * returned once.
 */
export function takeStartParameter(name: string): string | null {
  const address = new URL(globalThis.location.href);
  const value = address.searchParams.get(name);
  if (value === null) return null;
  address.searchParams.delete(name);
  globalThis.history.replaceState(globalThis.history.state, '', address);
  return value;
}
