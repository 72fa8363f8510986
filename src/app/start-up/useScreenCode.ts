import { useEffect, useState } from 'react';

import { preloadScreen } from '#/app/navigation/MainStackNavigator';
import type { RootStackParamList } from '#/navigation/routes';

/**
 * Whether the screen can be drawn at once. A failure counts as ready: the screen itself offers another try.
 */
export function useScreenCode(name: keyof RootStackParamList) {
  const [settled, setSettled] = useState<string>();
  useEffect(() => {
    let isCurrent = true;
    const settle = () => isCurrent && setSettled(name);
    preloadScreen(name).then(settle, settle);
    // The code of an earlier screen may come later than this one’s.
    return () => {
      isCurrent = false;
    };
  }, [name]);
  return settled === name;
}
