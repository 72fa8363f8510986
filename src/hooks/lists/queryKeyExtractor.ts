/** Rows of a paged query may repeat, so their place is their key. */
export const queryKeyExtractor = (_row: unknown, index: number) => String(index);
