import { LoggerService } from '#/core/logger/LoggerService';
import { ArrayUtils } from '#/utils/ArrayUtils';

const leftOut = new WeakMap<readonly unknown[], number>();

/** How many records a list came with beyond those in it. */
export const countLeftOut = (list: readonly unknown[]) => leftOut.get(list) ?? 0;

/** Reads a list of records. One that can't be read, or gives nothing, is left out, and takes no other with it. */
export function readEach<Record, Model>(
  records: readonly Record[],
  read: (record: Record) => Model | null | undefined,
): Model[] {
  const models = ArrayUtils.filterNulls(
    records.map((record) => {
      try {
        return read(record);
      } catch (error) {
        LoggerService.error('A record could not be read', { error });
        return undefined;
      }
    }),
  );
  leftOut.set(models, records.length - models.length);
  return models;
}
