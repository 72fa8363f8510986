import { createContext, useContext, useState, type PropsWithChildren } from 'react';

const ActivationContext = createContext({
  isActivated: false,
  activate() {},
  reset() {},
  _isInitialState: true,
});

/** A scope that its parts can activate and reset. */
export function ActivationProvider({
  defaultState = false,
  children,
}: PropsWithChildren<{ defaultState?: boolean }>) {
  const [isActivated, setIsActivated] = useState(defaultState);
  const activate = () => setIsActivated(true);
  const reset = () => setIsActivated(false);
  return (
    <ActivationContext value={{ isActivated, activate, reset, _isInitialState: false }}>
      {children}
    </ActivationContext>
  );
}

const useActivationContext = () => useContext(ActivationContext);

/** The scope that a playable belongs to. Outside of any, it counts as activated. */
export function useLocalPlayableContext() {
  const { isActivated, _isInitialState, ...scope } = useActivationContext();
  return { ...scope, isActivated: isActivated || _isInitialState };
}
