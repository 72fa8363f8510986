import { useEffect, useState } from 'react';

import { preloadScreen } from '#/app/navigation/MainStackNavigator';
import type { RootStackParamList } from '#/navigation/routes';

/**
 * Whether the screen can be drawn at once. A failure counts as ready: the screen itself offers another try.
 */
export function useScreenCode(name: keyof RootStackParamList) {
  const [settled, setSettled] = useState<string>();
  useEffect(() => {
    const settle = () => setSettled(name);
    preloadScreen(name).then(settle, settle);
  }, [name]);
  return settled === name;
}
