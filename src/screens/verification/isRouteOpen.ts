import { AppNavigationRef } from '#/navigation/AppNavigationRef';
import { holdsRoute } from '#/navigation/routeBoundRouter';

/** Whether a route is still in its stack, on top or beneath others. */
export function isRouteOpen(key?: string) {
  const root = AppNavigationRef.isReady() && AppNavigationRef.getRootState();
  return !!root && !!key && root.routes.some((route) => holdsRoute(route, key));
}
