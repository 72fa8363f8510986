/** None of these changes its input. */
export const ArrayUtils = {
  shuffleArray<Item>(array: readonly Item[]): Item[] {
    const shuffled = [...array];
    for (let at = shuffled.length - 1; at > 0; at--) {
      const other = Math.floor(Math.random() * (at + 1));
      [shuffled[at], shuffled[other]] = [shuffled[other]!, shuffled[at]!];
    }
    return shuffled;
  },

  fillToSize: <Item>(length: number, fill: (index: number) => Item | null | undefined): (Item | null)[] =>
    Array.from({ length }, (_, index) => fill(index) ?? null),

  /** Compares the items themselves, not what they hold. */
  isEqual: (a: readonly unknown[], b: readonly unknown[]) =>
    a.length === b.length && a.every((item, index) => Object.is(item, b[index])),

  /** What does not change stays the same object, and so does the array when nothing in it does. */
  mapChanged<Items extends readonly unknown[]>(array: Items, change: (item: Items[number]) => Items[number]) {
    const changed = array.map(change);
    return ArrayUtils.isEqual(changed, array) ? array : (changed as readonly unknown[] as Items);
  },

  /** Keeps the first item of each identity. */
  uniqueBy<Item>(array: readonly Item[], identityOf: (item: Item) => unknown): Item[] {
    const seen = new Set<unknown>();
    return array.filter((item) => {
      const identity = identityOf(item);
      return !seen.has(identity) && seen.add(identity);
    });
  },

  filterNulls: <Item>(array: readonly (Item | null | undefined)[]): Item[] => array.filter(isWellDefined),
};

export const isWellDefined = <Value>(value: Value | null | undefined): value is Value =>
  value !== null && value !== undefined;
