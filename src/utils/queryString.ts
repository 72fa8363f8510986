/** Names and values are percent-encoded, so that none of them can add or cut off another. */
export const toQueryString = (record: Record<string, unknown>) =>
  Object.entries(record)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(String(value))}`)
    .join('&');
