import { lazyScreen, type ScreenList } from '../lazyScreen';

export const musicServicesScreens: ScreenList = {
  SettingsMusicProvider: lazyScreen(
    () => import('#/screens/music-services/MusicProviderScreen'),
    'MusicProviderScreen',
  ),
  ConnectMusicSheet: lazyScreen(
    () => import('#/screens/music-services/ConnectMusicSheetScreen'),
    'ConnectMusicSheetScreen',
  ),
  ConfirmDisconnectMusicProvider: lazyScreen(
    () => import('#/screens/music-services/ConfirmDisconnectMusicProviderScreen'),
    'ConfirmDisconnectMusicProviderScreen',
  ),
};
