const SHOWN = 4;

/** Enough to tell two keys apart, and nothing of one that is hardly longer than that. */
export const maskSecret = (secret: string) =>
  secret.length > 2 * SHOWN
    ? '*'.repeat(secret.length - SHOWN) + secret.slice(-SHOWN)
    : '*'.repeat(secret.length);
