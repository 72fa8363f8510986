import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';

const INSIDE = 'inside';

/**
 * Lets the browser's back button do what the phone's does, and leave the page only from the first screen.
 * The screens have no addresses, so one entry of the history stands for all that can be closed.
 */
export function followBrowserBack(container: NavigationContainerRef<ParamListBase>) {
  const isInside = () => window.history.state === INSIDE;

  const enter = () => {
    if (!isInside() && container.canGoBack()) window.history.pushState(INSIDE, '');
  };
  const leave = () => {
    if (isInside()) return;
    if (!container.canGoBack()) {
      window.history.back();
      return;
    }
    document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
    enter();
  };

  window.addEventListener('popstate', leave);
  const unsubscribe = container.addListener('state', enter);
  return () => {
    window.removeEventListener('popstate', leave);
    unsubscribe();
  };
}
