import { useEffect, useState } from 'react';

import { network } from '#/platform/network';
import { isOffline } from '#/platform/network/isOffline';

/** Whether a picture couldn't be loaded. Each time the connection comes back it is worth another attempt. */
export function usePictureFailure(source: unknown) {
  const [failure, setFailure] = useState<{ source: unknown } | null>(null);
  const [attempt, setAttempt] = useState(0);

  const retry = () => {
    setFailure(null);
    setAttempt((count) => count + 1);
  };

  useEffect(() => {
    if (!failure) return;
    return network.subscribe((state) => {
      if (!isOffline(state)) retry();
    });
  }, [failure]);

  return { hasFailed: failure?.source === source, attempt, fail: () => setFailure({ source }), retry };
}
