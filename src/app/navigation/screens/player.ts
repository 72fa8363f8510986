import { lazyScreen, type ScreenList } from '../lazyScreen';

export const playerScreens: ScreenList = {
  CurrentContextPlayer: lazyScreen(
    () => import('#/screens/player/CurrentContextPlayerScreen'),
    'CurrentContextPlayerScreen',
  ),
  ItemInitialisedContextPlayer: lazyScreen(
    () => import('#/screens/player/ItemInitialisedContextPlayerScreen'),
    'ItemInitialisedContextPlayerScreen',
  ),
};
