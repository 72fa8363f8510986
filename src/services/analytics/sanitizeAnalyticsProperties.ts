const MAX_DEPTH = 5;
const MAX_LIST_LENGTH = 10;

const isPlain = (value: unknown) => value === null || ['string', 'number', 'boolean'].includes(typeof value);

/** A copy that can be written as JSON whatever the caller passed: bounded in depth and length, without cycles. */
export function sanitizeAnalyticsProperties(
  value: unknown,
  seen = new Set<unknown>(),
  depth = 0,
): Record<string, unknown> {
  if (typeof value !== 'object' || value === null || depth > MAX_DEPTH || seen.has(value)) return {};
  seen.add(value);

  const sanitize = (entry: unknown): unknown => {
    if (isPlain(entry)) return entry;
    if (Array.isArray(entry)) {
      return entry.slice(0, MAX_LIST_LENGTH).map((item) => (typeof item === 'object' ? '[object]' : item));
    }
    if (typeof entry === 'object') return sanitizeAnalyticsProperties(entry, seen, depth + 1);
    return `[non-serializable: ${typeof entry}]`;
  };
  return Object.fromEntries(Object.entries(value).map(([key, entry]) => [key, sanitize(entry)]));
}
