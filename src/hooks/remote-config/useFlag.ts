import { useAtom, type PrimitiveAtom } from 'jotai';
import { useEffect } from 'react';

/** Whether a feature is on; false until it is known. Read once: later changes take effect at the next start. */
export function useFlag(flagAtom: PrimitiveAtom<boolean | null>, ask: () => Promise<boolean>) {
  const [isEnabled, setIsEnabled] = useAtom(flagAtom);
  useEffect(() => {
    if (isEnabled === null) void ask().then(setIsEnabled, () => setIsEnabled(false));
  }, [isEnabled, ask, setIsEnabled]);
  return isEnabled === true;
}
