import { atom } from 'jotai';

import { userScopeAtom } from '#/core/storage/atomWithStorage';
import { draftOf } from '#/services/changes/draftOf';
import { UserIdAtom } from '#/states/User/userAtoms';

const draft = draftOf('blast');
const TypedAtom = userScopeAtom<string | null>(null);

/** What is being written for a Blast: the same on every sheet, until it is sent. */
export const BlastTextAtom = atom(
  (get) => get(TypedAtom) ?? (get(UserIdAtom) === null ? '' : draft.read()),
  (_get, set, text: string) => {
    set(TypedAtom, text);
    draft.write(text);
  },
);
