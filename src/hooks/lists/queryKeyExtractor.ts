/** Rows of a paged query may repeat, so their index is their key. */
export const queryKeyExtractor = (_row: unknown, index: number) => String(index);
