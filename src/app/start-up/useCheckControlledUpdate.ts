import { useEffect } from 'react';

import { useAppReopened } from '#/hooks/app-state/useAppState';
import { AppNavigationRef } from '#/navigation/AppNavigationRef';
import { checkControlledUpdate } from '#/services/controlled-update/checkControlledUpdate';

const ROUTE = 'ControlledUpdateForce';

async function checkAndBlock() {
  const { updateRequired } = await checkControlledUpdate();
  const isReady = AppNavigationRef.isReady();
  if (updateRequired && isReady && AppNavigationRef.getCurrentRoute()?.name !== ROUTE) {
    AppNavigationRef.navigate(ROUTE);
  }
}

/**
 * Checks at the start and on every return to the foreground. An answer during the splash decides the first
 * route; a later one opens the update screen over the others.
 */
export function useCheckControlledUpdate() {
  useEffect(() => void checkAndBlock(), []);
  useAppReopened(() => void checkAndBlock());
}
