import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { atomWithStorage } from '#/core/storage/atomWithStorage';

/** In seconds: what was listened to and not reported yet. */
export const TotalTimeListenedAtom = atomWithStorage('TOTAL_TIME_LISTENED', 0);

export const increaseTotalTimeListened = (seconds: number) =>
  AppAtomStore.set(TotalTimeListenedAtom, (total) => total + seconds);
