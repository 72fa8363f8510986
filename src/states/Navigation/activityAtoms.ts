import { atomWithStorage } from '#/core/storage/atomWithStorage';

/** From when on the activity tab counts new visitors and requests. */
export const LastActivityTabCountsRefetchedTimestampAtom = atomWithStorage(
  'LastActivityTabCountsRefetchedTimestamp',
  new Date().toISOString(),
);
