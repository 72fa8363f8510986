/** A custom block of the chat service, whose contents are never validated. */
export type CustomBlock = Readonly<Record<string, unknown>> | null | undefined;

export const asList = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

/** Null for what isn't there. */
export function getCastedValue<Value>(
  record: CustomBlock,
  key: string,
  cast: (value: unknown) => Value,
): Value | null {
  const value = record?.[key];
  return value === undefined || value === null ? null : cast(value);
}
