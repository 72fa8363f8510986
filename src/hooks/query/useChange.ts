import { useAtomValue } from 'jotai';
import { useState } from 'react';

import { change, underWayAtom, type Change } from '#/services/changes/change';

/** A change that a screen makes, and whether it is under way: `const [follow, isFollowing] = useChange(…)`. */
export function useChange<Input extends unknown[], Answer>(describe: (...input: Input) => Change<Answer>) {
  const [underWay, setUnderWay] = useState(0);
  const make = (...input: Input) => {
    const done = change(describe(...input));
    setUnderWay((count) => count + 1);
    const finish = () => setUnderWay((count) => count - 1);
    done.then(finish, finish);
    return done;
  };
  return [make, underWay > 0] as const;
}

/** How the changes of one thing stand, whichever screen has made them; nothing when none is under way. */
export const useUnderWay = (of: string) => useAtomValue(underWayAtom(of));
