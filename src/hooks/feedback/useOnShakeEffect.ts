import { useEffect, useEffectEvent } from 'react';

import { onShake } from '#/platform/shake';

/** Calls the listener for each shake of the phone. */
export function useOnShakeEffect(listener: () => void, isEnabled = true) {
  const handleShake = useEffectEvent(listener);
  useEffect(() => (isEnabled ? onShake(() => handleShake()) : undefined), [isEnabled]);
}
