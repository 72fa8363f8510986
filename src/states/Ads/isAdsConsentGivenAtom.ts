import { atomWithStorage } from '#/core/storage/atomWithStorage';

/** Whether ads may follow the person's interests; null until that is settled. */
export const IsAdsConsentGivenAtom = atomWithStorage<boolean | null>('IsAdsConsentGiven', null);
