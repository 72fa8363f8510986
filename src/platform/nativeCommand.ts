import { appState } from './app-state';

const PATIENCE_MS = 10_000;

const canDispatchNativeCommand = () => appState.current() !== 'background';

/**
 * Runs a call into a native view, such as scrolling a list. In the background it waits a while for the app to
 * return.
 */
export function dispatchNativeCommand(command: () => void) {
  if (canDispatchNativeCommand()) {
    command();
    return;
  }
  const stop = () => {
    clearTimeout(timer);
    unsubscribe();
  };
  const unsubscribe = appState.subscribe((state) => {
    if (state === 'background') return;
    stop();
    command();
  });
  const timer = setTimeout(stop, PATIENCE_MS);
}
