import { useEffect, useEffectEvent, useState } from 'react';

import { LoggerService } from '#/core/logger/LoggerService';
import { useAccountHandleValidation, type HandleStatus } from '#/hooks/profiles/useAccountHandleValidation';

/** How long typing has to pause. */
const CHECK_AFTER_MS = 700;
/** How long until an unanswered check is repeated. */
const ASK_AGAIN_AFTER_MS = 3000;

interface Check {
  handle: string;
  status: HandleStatus;
}

/**
 * Asks whether a username is free, and passes on one that is. An answer only counts for the text that was
 * checked.
 */
export function useOnboardingTextInputHandleCheck(text: string, onAvailable: (handle: string) => void) {
  const { clearHandle, validateHandle } = useAccountHandleValidation();
  const [checked, setChecked] = useState<Check | null>(null);
  const handle = clearHandle(text);
  const check = useEffectEvent(validateHandle);
  const keep = useEffectEvent((result: Check) => {
    setChecked(result);
    if (result.status === 'available') onAvailable(result.handle);
  });

  useEffect(() => {
    if (!handle) return;
    let isCurrent = true;
    const ask = async () => {
      try {
        const status = await check(handle);
        if (isCurrent) keep({ handle, status });
      } catch (error) {
        LoggerService.warn('[Onboarding] The username could not be checked', { error });
        if (isCurrent) timer = setTimeout(ask, ASK_AGAIN_AFTER_MS);
      }
    };
    let timer = setTimeout(ask, CHECK_AFTER_MS);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [handle]);

  const status = checked?.handle === handle ? checked.status : 'checking';
  return handle ? status : 'none';
}
