/** The browser has a cache of its own. */
export const limitVideoCache = () => {};
