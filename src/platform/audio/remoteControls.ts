import type { CreateRemoteControls } from './remoteControls.types';

/**
 * The lock screen and the notification, which also keep the app alive in the background. They act on the player
 * itself, and the app hears of it from the player.
 */
export const createRemoteControls: CreateRemoteControls = (player) => ({
  show: ({ title, artist, artwork }) =>
    player.setActiveForLockScreen(
      true,
      { title, artist, artworkUrl: artwork },
      { showSeekForward: true, showSeekBackward: true },
    ),
  update: () => {},
  hide: () => player.clearLockScreenControls(),
});
