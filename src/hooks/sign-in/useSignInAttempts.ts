import { useEffect, useEffectEvent, useRef } from 'react';

import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { UserIdAtom } from '#/states/User/userAtoms';

export interface SignInAttempt {
  isWanted(): boolean;
  /** Called with the id of the user whom the backend has let in. */
  letIn(userId: string): void;
}

/** Each attempt replaces the last one, whichever screen began it. */
let newest: SignInAttempt | null = null;

/** Leaving the screen ends its attempt, so that a late answer signs nobody in. */
export function useSignInAttempts(endSession: () => Promise<void>) {
  const own = useRef<SignInAttempt>(null);
  const userId = useRef<string>(undefined);
  const hasLeft = useRef(false);

  const leave = useEffectEvent(() => {
    // The screen also unmounts because its attempt succeeded.
    if (userId.current && userId.current === String(AppAtomStore.get(UserIdAtom))) return;
    hasLeft.current = true;
    if (userId.current && own.current === newest) void endSession();
  });
  useEffect(() => {
    hasLeft.current = false;
    return () => leave();
  }, []);

  return {
    beginAttempt() {
      const attempt: SignInAttempt = {
        isWanted: () => attempt === newest && !hasLeft.current,
        letIn: (id) => void (userId.current = id),
      };
      own.current = attempt;
      newest = attempt;
      return attempt;
    },
  };
}
