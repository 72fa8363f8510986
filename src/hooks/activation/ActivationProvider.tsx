import { useState, type PropsWithChildren } from 'react';

import { ActivationContext } from './ActivationContext';

/** A scope that its parts can activate and reset. */
export function ActivationProvider({
  defaultState = false,
  children,
}: PropsWithChildren<{ defaultState?: boolean }>) {
  const [isActivated, setIsActivated] = useState(defaultState);
  return (
    <ActivationContext
      value={{ isActivated, activate: () => setIsActivated(true), reset: () => setIsActivated(false) }}
    >
      {children}
    </ActivationContext>
  );
}
