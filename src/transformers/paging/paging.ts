import { readEach } from '#/transformers/readEach';

/** The size of a list's pages, unless the list says otherwise. */
export const DEFAULT_TAKE_LIST = 20;

/** How many of a longer list a section shows. */
export const COLLECTORS_LIST_PREVIEW_LIMIT = 5;
export const FEATURED_IN_LIST_PREVIEW_LIMIT = 6;
export const ALBUMS_LIST_PREVIEW_LIMIT = 5;
export const TRACKS_LIST_PREVIEW_LIMIT = 5;

export interface Page<Entry> {
  data: Entry[];
  /** How many entries the whole list has. */
  total: number;
}

export const transformPaginatedData = <Record, Model>(
  { data, total }: Page<Record>,
  transform: (record: Record) => Model | null | undefined,
): Page<Model> => ({ data: readEach(data, transform), total });

export const transformPaginatedDataFilterNull = transformPaginatedData;

/** For lists that are fetched by page index from 0: an empty page ends them. */
export const getNextPageIndexParam = (lastPage: readonly unknown[], allPages: readonly unknown[]) =>
  lastPage.length > 0 ? allPages.length : undefined;

/** For lists that are fetched by how many rows to skip: a page that isn't full ends them. */
export const getNextSkipOf =
  (take: number) => (lastPage: readonly unknown[], allPages: readonly unknown[]) =>
    lastPage.length < take ? undefined : allPages.length * take;

/** For pages of the usual size: a short page, or the last entry, ends the list. */
export function getNextSkipParam<Entry>(lastPage: Page<Entry>, allPages: readonly Page<Entry>[]) {
  const loaded = allPages.reduce((count, { data }) => count + data.length, 0);
  const isEnd = lastPage.data.length < DEFAULT_TAKE_LIST || loaded >= (allPages[0]?.total ?? 0);
  return isEnd ? undefined : loaded;
}
