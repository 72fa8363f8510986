import { AppNavigationRef } from './AppNavigationRef';
import type { GeneralParamList } from './routes';

export const PLAYER_ROUTES: ReadonlySet<string> = new Set<keyof GeneralParamList>([
  'CurrentContextPlayer',
  'ItemInitialisedContextPlayer',
]);

/** Screens that the player leads to open below it, so it has to go first. */
export function closePlayerSheetIfCurrentRouteIsPlayer() {
  const name = AppNavigationRef.isReady() ? AppNavigationRef.getCurrentRoute()?.name : undefined;
  if (name && PLAYER_ROUTES.has(name)) AppNavigationRef.goBack();
}
