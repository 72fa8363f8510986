import { reload, type ReloadOptions } from '#/platform/updates';
import { Color } from '#/theme/Color';

/** What covers the screen while the app starts again. */
const RELOAD_SCREEN_OPTIONS = {
  backgroundColor: Color.BLACK,
  image: require('#/assets/images/reload_logo.png'),
  imageResizeMode: 'contain',
  imageFullScreen: false,
  fade: true,
} as const satisfies ReloadOptions['reloadScreenOptions'];

export const startUpdate = () => reload({ reloadScreenOptions: RELOAD_SCREEN_OPTIONS });
