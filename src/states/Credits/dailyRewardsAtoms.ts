import { atom } from 'jotai';

import { atomWithStorage } from '#/core/storage/atomWithStorage';

/** Whether there are daily rewards; null until remote configuration has answered, which it does once. */
export const DailyRewardsEnabledAtom = atom<boolean | null>(null);

/** When they last opened by themselves, as ISO text. */
export const DailyRewardsPopupLastPresentedTimestampAtom = atomWithStorage<string | null>(
  'DailyRewardsPopupLastPresentedTimestamp',
  null,
);
