/** Filled in by the link road. */
export function useListenDeepLinks() {}
