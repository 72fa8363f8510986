import { atom } from 'jotai';

/** Whether pictures may go to Snapchat; null until it has been asked in this run. */
export const SnapchatShareEnabledAtom = atom<boolean | null>(null);
