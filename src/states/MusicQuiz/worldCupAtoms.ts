import { atom } from 'jotai';

import { atomWithStorage } from '#/core/storage/atomWithStorage';

/** Whether the event runs; null until that has been asked, once in each run of the app. */
export const WorldCupQuizEnabledAtom = atom<boolean | null>(null);

/** When the sheet first opened by itself on this device. */
export const WorldCupIntroSheetSeenAtom = atomWithStorage<string | null>(
  'worldCupIntroSheetSeen',
  null,
  'DeviceStorage',
);
