import { atom } from 'jotai';

/** The address of the preview that plays; null while none does. */
export const ActivePreviewTrackURLAtom = atom<string | null>(null);
