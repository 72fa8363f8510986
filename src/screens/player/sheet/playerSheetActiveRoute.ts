import { createNavigationContainerRef } from '@react-navigation/native';
import { atom, useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';

import type { PlayerSheetParamList, PlayerSheetRouteName } from './playerSheetRoutes';

const FIRST_ROUTE: PlayerSheetRouteName = 'Preview';

const PlayerSheetActiveRouteAtom = atom<PlayerSheetRouteName>(FIRST_ROUTE);

export const usePlayerSheetActiveRoute = () => useAtomValue(PlayerSheetActiveRouteAtom);

/** Returns the ref for the sheet's navigation container, whose top screen others follow. */
export function useRegisterPlayerSheetRouteListener({ initialRouteName = FIRST_ROUTE, focused = true } = {}) {
  const [navigatorRef] = useState(() => createNavigationContainerRef<PlayerSheetParamList>());
  const setActiveRoute = useSetAtom(PlayerSheetActiveRouteAtom);

  useEffect(() => {
    if (!focused) return;
    // Another player may have lain over this one, with a sheet of its own.
    const open = navigatorRef.isReady() ? navigatorRef.getCurrentRoute()?.name : undefined;
    setActiveRoute(open ?? initialRouteName);
  }, [navigatorRef, focused, setActiveRoute, initialRouteName]);
  useEffect(
    () =>
      navigatorRef.addListener('state', ({ data: { state } }) => {
        const name = state?.routes[state.index ?? 0]?.name;
        if (name) setActiveRoute(name as PlayerSheetRouteName);
      }),
    [navigatorRef, setActiveRoute],
  );
  return { navigatorRef };
}
