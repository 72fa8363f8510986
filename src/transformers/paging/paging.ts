import { ArrayUtils } from '#/utils/ArrayUtils';

export interface Page<Entry> {
  data: Entry[];
  /** How many entries the whole list has. */
  total: number;
}

export const transformPaginatedData = <Record, Model>(
  { data, total }: Page<Record>,
  transform: (record: Record) => Model,
): Page<Model> => ({ data: data.map((record) => transform(record)), total });

/** Leaves out what the transform gives nothing for; the total stays the backend's. */
export const transformPaginatedDataFilterNull = <Record, Model>(
  page: Page<Record>,
  transform: (record: Record) => Model | null | undefined,
): Page<Model> => {
  const { data, total } = transformPaginatedData(page, transform);
  return { data: ArrayUtils.filterNulls(data), total };
};

/** For lists that are fetched by page index from 0: an empty page ends them. */
export const getNextPageIndexParam = (lastPage: readonly unknown[], allPages: readonly unknown[]) =>
  lastPage.length > 0 ? allPages.length : undefined;
