/** What a phone hands to an app that it starts, a browser can only write into the page's address. Each is given once. */
export function takeStartParameter(name: string): string | null {
  const address = new URL(globalThis.location.href);
  const value = address.searchParams.get(name);
  if (value === null) return null;
  address.searchParams.delete(name);
  globalThis.history.replaceState(globalThis.history.state, '', address);
  return value;
}
