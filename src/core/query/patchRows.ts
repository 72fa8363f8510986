import type { InfiniteData, QueryKey } from '@tanstack/react-query';

import type { CachePatch } from './showChange';

type Page<Row> = Row[] | { data: Row[] };

/**
 * Changes the rows of every paged list that begins with the key. An answer without pages may have the same name, and is
 * left as it is.
 */
export const patchRows = <Row>(
  key: QueryKey,
  change: (rows: Row[], place: number) => Row[],
): CachePatch<Partial<InfiniteData<Page<Row>>>> => ({
  key,
  update: ({ pages, ...list }) =>
    pages && {
      ...list,
      pages: pages.map((page, place) =>
        Array.isArray(page) ? change(page, place) : { ...page, data: change(page.data, place) },
      ),
    },
});

/** Rows that aren't concerned keep their object, so that they aren't drawn again. */
export const patchRow = <Row>(
  key: QueryKey,
  isConcerned: (row: Row) => boolean,
  patch: (row: Row) => Partial<Row>,
) => patchRows<Row>(key, (rows) => rows.map((row) => (isConcerned(row) ? { ...row, ...patch(row) } : row)));
