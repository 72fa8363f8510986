import { atom } from 'jotai';

import { atomWithStorage } from '#/core/storage/atomWithStorage';

/** Whether people can connect music services; null until it is known, then the same until the next start. */
export const DspProvidersEnabledAtom = atom<boolean | null>(null);

export const DspConnectBannerDismissedAtom = atomWithStorage('dspConnectBannerDismissed', false);
