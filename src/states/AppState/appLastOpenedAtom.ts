import { atomWithStorage } from '#/core/storage/atomWithStorage';

/** The last return to the foreground, as ISO text. */
export const AppLastOpenedTimestampAtom = atomWithStorage<string>(
  'AppLastOpenedTimestamp',
  new Date().toISOString(),
);
