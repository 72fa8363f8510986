import type { CreateRemoteControls } from './remoteControls.types';

const isOnTheWeb = (address: string) => /^https?:/i.test(address);

/**
 * The lock screen and the notification, which also keep the app alive in the background. They act on the player
 * itself, and the app hears of it from the player.
 */
export const createRemoteControls: CreateRemoteControls = (player) => ({
  show: ({ title, artist, artwork }) =>
    player.setActiveForLockScreen(
      true,
      // Android makes a URL of it first, and throws when that fails.
      { title, artist, artworkUrl: isOnTheWeb(artwork) ? artwork : undefined },
      { showSeekForward: true, showSeekBackward: true },
    ),
  update: () => {},
  hide: () => player.clearLockScreenControls(),
});
