import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { operationKey } from '#/core/query/queryKeys';
import { useAccountHandleValidation } from '#/hooks/profiles/useAccountHandleValidation';
import { wait } from '#/utils/wait';

/** How long typing has to pause. */
const CHECK_AFTER_MS = 700;
/** How long until an unanswered check is repeated. */
const ASK_AGAIN_AFTER_MS = 3000;

/** Asks whether a username is free, and passes on one that is. */
export function useOnboardingTextInputHandleCheck(text: string, onAvailable: (handle: string) => void) {
  const { clearHandle, validateHandle } = useAccountHandleValidation();
  const handle = clearHandle(text);
  const { data: status = 'checking' } = useQuery({
    queryKey: operationKey('CheckIsValidAccountHandle', { handle }),
    async queryFn({ signal }) {
      await wait(CHECK_AFTER_MS);
      // Somebody who has typed on waits for another answer.
      return signal.aborted ? 'checking' : validateHandle(handle);
    },
    enabled: handle !== '',
    retry: true,
    retryDelay: ASK_AGAIN_AFTER_MS,
    gcTime: 0,
  });

  const keep = useEffectEvent(onAvailable);
  useEffect(() => {
    if (status === 'available') keep(handle);
  }, [status, handle]);

  return handle ? status : 'none';
}
