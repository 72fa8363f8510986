import { useAtomValue } from 'jotai';

import { SessionAtom } from '#/core/session/currentSession';

/** The session for which this was rendered, to ask later with `isCurrentSession` whether it goes on. */
export const useSession = () => useAtomValue(SessionAtom);
