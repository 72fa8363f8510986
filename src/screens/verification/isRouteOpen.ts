import { AppNavigationRef } from '#/navigation/AppNavigationRef';

interface Holder {
  key?: string;
  state?: { routes: readonly Holder[] };
}

const holds = ({ routes }: { routes: readonly Holder[] }, key: string): boolean =>
  routes.some((route) => route.key === key || (!!route.state && holds(route.state, key)));

/** Whether a route is still in its stack, on top or beneath others. */
export function isRouteOpen(key?: string) {
  const root = AppNavigationRef.isReady() && AppNavigationRef.getRootState();
  return !!root && !!key && holds(root, key);
}
