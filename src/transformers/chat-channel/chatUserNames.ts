interface Named {
  displayName?: string;
  handle?: string;
  name?: string;
  username?: string;
}

/** How somebody is called in a conversation; those without a handle go by what there is. */
export function formatGetStreamHandle(user?: Named | null, withPrefix = true): string {
  if (user?.handle) return withPrefix ? `=${user.handle}` : user.handle;
  return user?.name || user?.username || '';
}

export const formatGetStreamName = (user?: Named | null): string =>
  user?.displayName || user?.name || user?.handle || user?.username || '';
