import { createContext, useContext } from 'react';

export interface Activation {
  isActivated: boolean;
  activate(): void;
  reset(): void;
  /** Set when no provider stands above the reader. */
  _isInitialState?: boolean;
}

export const ActivationContext = createContext<Activation>({
  isActivated: false,
  activate() {},
  reset() {},
  _isInitialState: true,
});

export const useActivationContext = () => useContext(ActivationContext);
