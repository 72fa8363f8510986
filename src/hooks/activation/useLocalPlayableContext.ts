import { useActivationContext } from './ActivationContext';

const ALWAYS_ACTIVATED = { isActivated: true, activate() {}, reset() {} };

/** The scope that a playable belongs to. Outside of any, it counts as activated. */
export function useLocalPlayableContext() {
  const { _isInitialState: hasNoProvider, ...activation } = useActivationContext();
  return hasNoProvider ? ALWAYS_ACTIVATED : activation;
}
