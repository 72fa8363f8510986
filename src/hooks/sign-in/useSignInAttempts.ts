import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';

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
  const navigation = useContext(NavigationContext);
  const own = useRef<SignInAttempt>(null);
  const userId = useRef<string>(undefined);

  const leave = useEffectEvent(() => {
    // The screen is also left because its attempt succeeded.
    if (userId.current && userId.current === String(AppAtomStore.get(UserIdAtom))) return;
    if (!own.current || own.current !== newest) return;
    newest = null;
    if (userId.current) void endSession();
  });
  useEffect(() => {
    const unsubscribe = navigation?.addListener('blur', () => leave());
    return () => {
      unsubscribe?.();
      leave();
    };
  }, [navigation]);

  return {
    beginAttempt() {
      const attempt: SignInAttempt = {
        isWanted: () => attempt === newest,
        letIn: (id) => void (userId.current = id),
      };
      own.current = attempt;
      newest = attempt;
      return attempt;
    },
  };
}
