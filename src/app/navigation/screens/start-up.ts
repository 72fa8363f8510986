import { lazyScreen, type ScreenList } from '../lazyScreen';

export const startUpScreens: ScreenList = {
  ControlledUpdateForce: lazyScreen(
    () => import('#/screens/controlled-update/ForceUpdateScreen'),
    'ForceUpdateScreen',
  ),
};
