import * as SplashScreen from 'expo-splash-screen';

import type { Splash } from './types';

export type { Splash };

export const splash: Splash = {
  // It rejects when the screen has already gone, which is no fault.
  keep: () => void SplashScreen.preventAutoHideAsync().catch(() => {}),
  hide: () => void SplashScreen.hideAsync().catch(() => {}),
};
