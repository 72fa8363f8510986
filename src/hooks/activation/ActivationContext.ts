import { createContext, useContext } from 'react';

export interface Activation {
  isActivated: boolean;
  activate(): void;
  reset(): void;
  /** The default without a provider. */
  _isInitialState?: boolean;
}

export const ActivationContext = createContext<Activation>({
  isActivated: false,
  activate() {},
  reset() {},
  _isInitialState: true,
});

export const useActivationContext = () => useContext(ActivationContext);
