import { atomWithStorage } from '#/core/storage/atomWithStorage';

/** Who invited the person; sent along when they sign up. */
export const appReferrerAtom = atomWithStorage<string | undefined>('appReferrerAtom', undefined);

/** The parameters of the last link that opened the app. */
export const deepLinkParamsAtom = atomWithStorage<Record<string, string> | undefined>(
  'deepLinkParamsAtom',
  undefined,
);

/** Where a link leads that waits for somebody to be let in. */
export const waitingLinkAtom = atomWithStorage<{ to: string } | undefined>('waitingLinkAtom', undefined);
