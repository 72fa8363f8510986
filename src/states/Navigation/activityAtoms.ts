import { atomWithStorage } from '#/core/storage/atomWithStorage';
import { AppStorage } from '#/core/storage/stores';

const KEY = 'LastActivityTabCountsRefetchedTimestamp';

/** From when on the activity tab counts new visitors and requests. */
export const LastActivityTabCountsRefetchedTimestampAtom = atomWithStorage(KEY, new Date().toISOString());

/** Only the next start counts from now on: whoever returns before it still finds what is new beside the open page. */
export const keepVisitForNextStart = () => AppStorage.set(KEY, JSON.stringify(new Date().toISOString()));
